/*
 * Holds the fixed table of countries from which categories, national competitions and the fields
 * of regional cups are built. A helper bound to a region turns each row into a Country, and the
 * rest of the program filters the list by region or looks up its objects. The order of the rows
 * counts: competitions are numbered by position, 16 international ones first and then five for
 * each country. England's second league is thus number 18 with id 1018, and Spain's first league
 * is number 22 with id 1022. A row put in between moves the ids of all competitions after it.
 */
import type { Language } from './languages'

/**
 * These strings are data as well as types: they are the keys of the region categories and become
 * part of names such as "Africa Nations League". A new region needs an entry in that record, or it
 * does not compile, while the choice of the month in which seasons start falls back to January
 * without a word.
 */
export type Region =
  'Europe' | 'South America' | 'North & Central America' | 'Africa' | 'Asia' | 'Oceania'

/**
 * The objects serve as keys of maps, so pass on the ones from the list rather than copies. An id
 * has to be unique and to keep clear of 1465 to 1471, which the regions and the world use as
 * category ids. Lower leagues add 2000 to it, so Germany's 30 also yields 2030.
 */
export interface Country {
  /** Also the id of the country's category. */
  id: number
  /**
   * Looked up by its exact spelling: priorities and the separate amateur categories are found by
   * name. Should "England" be spelled differently, its priority would drop from 10 to 0 and its
   * third leagues would move to the main category, with no error from the compiler. The slug and
   * the flag derive from it too.
   */
  name: string
  /**
   * Two codes have effects of their own: "EN" gives the first league the id 17 and the name
   * Premier League, "US" gives it two groups and a knock-out stage of eight. Not all are ISO 3166
   * codes: there, "SX" is Sint Maarten and not Scotland.
   */
  alpha2: string
  /**
   * Decides which continental cups and nations league the country's teams can enter, and whether
   * its season starts in August (Europe, Africa) or in January.
   */
  region: Region
  /** Hours ahead of UTC; the sample world knows no summer time. */
  utcOffset: number
  /**
   * Picks the names of the two upper leagues, the third one and the cup. Countries may share a
   * language, as Germany and Austria do, and then their competitions have the same names; the
   * category and the id tell them apart.
   */
  language: Language
  /** How well its football does, from 0 to 1. */
  strength: number
  /**
   * Lists differ in length: England has 16 names, Portugal 12. A name is unique just within its
   * country, since Valencia is in both Spain and Venezuela, and Perth in both Scotland and
   * Australia.
   */
  cities: string[]
}

/**
 * Takes the region first and returns a function for the rows, so that a row need not repeat it.
 * Arguments go by position, and a swapped name and code would still compile. Cities are split at a
 * comma with a space: "La Paz, Sucre" gives two names, while "La Paz,Sucre" would stay one.
 * Offsets may be fractions, such as 5.5 for India.
 */
const country =
  (region: Region) =>
  (
    id: number,
    name: string,
    alpha2: string,
    utcOffset: number,
    language: Language,
    strength: number,
    cities: string,
  ): Country => ({
    id,
    name,
    alpha2,
    region,
    utcOffset,
    language,
    strength,
    cities: cities.split(', '),
  })

/**
 * The EURO takes the 16 strongest sides of this region, so the 22 rows leave some out; with fewer
 * than 16 sides its groups of four would no longer come out even.
 */
const europe = country('Europe')
/**
 * The Copa América takes all sides of both Americas, without a cut. With one side a country, 10
 * rows here and 6 of northAmerica make 16: four groups, and eight teams in the knock-out stage.
 * One more row would give 4.25 groups, so keep the sum at a power of 2.
 */
const southAmerica = country('South America')
const northAmerica = country('North & Central America')
const africa = country('Africa')
const asia = country('Asia')
/**
 * Too few for a nations league of their own: these sides join the one of Asia. Their clubs still
 * have a separate champions cup.
 */
const oceania = country('Oceania')

// biome-ignore format: a table reads best with one country a line
export const countries: readonly Country[] = [
  europe(1, 'England', 'EN', 0, 'english', 0.92, 'Manchester, Oakhampton, London, Leeds, Bristol, Norwich, Plymouth, Sheffield, Coventry, Exeter, Lincoln, Oxford, Carlisle, Derby, Preston, York'),
  europe(32, 'Spain', 'ES', 1, 'spanish', 0.93, 'Sevilla, Valencia, Bilbao, Zaragoza, Málaga, Murcia, Vigo, Gijón, Granada, Alicante, Córdoba, Valladolid, Burgos, Cádiz'),
  europe(30, 'Germany', 'DE', 1, 'german', 0.9, 'Hamburg, Köln, Stuttgart, Bremen, Leipzig, Dresden, Hannover, Nürnberg, Augsburg, Kiel, Rostock, Mainz, Freiburg, Kassel'),
  europe(31, 'Italy', 'IT', 1, 'italian', 0.88, 'Roma, Torino, Napoli, Genova, Bologna, Firenze, Verona, Parma, Bari, Palermo, Modena, Pisa, Trieste, Cagliari'),
  europe(7, 'France', 'FR', 1, 'french', 0.94, 'Lyon, Marseille, Lille, Nantes, Bordeaux, Toulouse, Rennes, Strasbourg, Nice, Reims, Metz, Dijon, Angers, Grenoble'),
  europe(44, 'Portugal', 'PT', 0, 'portuguese', 0.87, 'Lisboa, Porto, Braga, Coimbra, Faro, Aveiro, Guimarães, Setúbal, Évora, Leiria, Viseu, Funchal'),
  europe(35, 'Netherlands', 'NL', 1, 'dutch', 0.86, 'Amsterdam, Rotterdam, Utrecht, Eindhoven, Groningen, Breda, Arnhem, Tilburg, Haarlem, Leiden, Zwolle, Maastricht'),
  europe(33, 'Belgium', 'BE', 1, 'dutch', 0.82, 'Brugge, Gent, Antwerpen, Leuven, Mechelen, Kortrijk, Oostende, Hasselt, Genk, Aalst, Namur, Mons'),
  europe(22, 'Scotland', 'SX', 0, 'english', 0.7, 'Glasgow, Edinburgh, Aberdeen, Dundee, Perth, Inverness, Stirling, Paisley, Ayr, Falkirk, Dumfries, Elgin'),
  europe(25, 'Switzerland', 'CH', 1, 'german', 0.76, 'Zürich, Basel, Bern, Luzern, St. Gallen, Winterthur, Thun, Aarau, Chur, Biel, Lugano, Sion'),
  europe(17, 'Austria', 'AT', 1, 'german', 0.74, 'Wien, Graz, Linz, Salzburg, Innsbruck, Klagenfurt, Villach, Wels, Steyr, Dornbirn, Krems, Leoben'),
  europe(47, 'Poland', 'PL', 1, 'polish', 0.7, 'Warszawa, Kraków, Gdańsk, Poznań, Wrocław, Łódź, Lublin, Szczecin, Katowice, Kielce, Toruń, Opole'),
  europe(18, 'Czech Republic', 'CZ', 1, 'czech', 0.7, 'Praha, Brno, Ostrava, Plzeň, Olomouc, Liberec, Pardubice, Zlín, Jihlava, Teplice, Opava, Tábor'),
  europe(8, 'Denmark', 'DK', 1, 'nordic', 0.76, 'København, Aarhus, Odense, Aalborg, Esbjerg, Randers, Vejle, Horsens, Silkeborg, Viborg, Roskilde, Kolding'),
  europe(9, 'Sweden', 'SE', 1, 'nordic', 0.74, 'Stockholm, Göteborg, Malmö, Uppsala, Örebro, Norrköping, Kalmar, Halmstad, Borås, Gävle, Växjö, Umeå'),
  europe(5, 'Norway', 'NO', 1, 'nordic', 0.73, 'Oslo, Bergen, Trondheim, Stavanger, Tromsø, Bodø, Molde, Ålesund, Drammen, Hamar, Skien, Narvik'),
  europe(67, 'Greece', 'GR', 2, 'greek', 0.7, 'Athina, Thessaloniki, Patra, Larissa, Volos, Ioannina, Irakleio, Chania, Kavala, Serres, Lamia, Kozani'),
  europe(46, 'Turkey', 'TR', 3, 'turkish', 0.74, 'İstanbul, Ankara, İzmir, Bursa, Antalya, Konya, Trabzon, Adana, Kayseri, Samsun, Sivas, Gaziantep'),
  europe(77, 'Romania', 'RO', 2, 'romanian', 0.64, 'București, Cluj, Craiova, Iași, Timișoara, Brașov, Constanța, Sibiu, Ploiești, Arad, Galați, Oradea'),
  europe(14, 'Croatia', 'HR', 1, 'southSlavic', 0.8, 'Zagreb, Split, Rijeka, Osijek, Zadar, Pula, Šibenik, Varaždin, Karlovac, Sisak, Dubrovnik, Koprivnica'),
  europe(152, 'Serbia', 'RS', 1, 'southSlavic', 0.72, 'Beograd, Novi Sad, Niš, Kragujevac, Subotica, Čačak, Kruševac, Užice, Valjevo, Pančevo, Sombor, Leskovac'),
  europe(86, 'Ukraine', 'UA', 2, 'eastSlavic', 0.72, 'Kyiv, Lviv, Odesa, Kharkiv, Dnipro, Poltava, Zhytomyr, Lutsk, Rivne, Chernihiv, Uzhhorod, Sumy'),
  southAmerica(13, 'Brazil', 'BR', -3, 'portuguese', 0.93, 'Rio, Recife, Curitiba, Fortaleza, Belém, Goiânia, Manaus, Natal, Salvador, Campinas, Maceió, Londrina, Cuiabá, Joinville'),
  southAmerica(48, 'Argentina', 'AR', -3, 'spanish', 0.95, 'Buenos Aires, Rosario, Mendoza, La Plata, Tucumán, Salta, Santa Fe, Paraná, Mar del Plata, Neuquén, San Juan, Corrientes, Bahía Blanca, Posadas'),
  southAmerica(57, 'Uruguay', 'UY', -3, 'spanish', 0.82, 'Montevideo, Salto, Paysandú, Rivera, Maldonado, Tacuarembó, Melo, Mercedes, Artigas, Minas, Durazno, Rocha'),
  southAmerica(49, 'Chile', 'CL', -4, 'spanish', 0.72, 'Santiago, Valparaíso, Concepción, Antofagasta, Temuco, Iquique, Rancagua, Talca, Arica, Chillán, Osorno, Calama'),
  southAmerica(274, 'Colombia', 'CO', -5, 'spanish', 0.8, 'Bogotá, Medellín, Cali, Barranquilla, Cartagena, Bucaramanga, Pereira, Manizales, Ibagué, Cúcuta, Neiva, Pasto'),
  southAmerica(20, 'Peru', 'PE', -5, 'spanish', 0.7, 'Lima, Arequipa, Trujillo, Cusco, Chiclayo, Piura, Huancayo, Tacna, Iquitos, Ayacucho, Puno, Callao'),
  southAmerica(281, 'Ecuador', 'EC', -5, 'spanish', 0.75, 'Quito, Guayaquil, Cuenca, Ambato, Manta, Machala, Loja, Riobamba, Ibarra, Esmeraldas, Portoviejo, Latacunga'),
  southAmerica(280, 'Paraguay', 'PY', -4, 'spanish', 0.7, 'Asunción, Encarnación, Luque, Caacupé, Villarrica, Pilar, Concepción, Itauguá, Caaguazú, Areguá, Paraguarí, Lambaré'),
  southAmerica(379, 'Bolivia', 'BO', -4, 'spanish', 0.58, 'La Paz, Cochabamba, Sucre, Potosí, Oruro, Tarija, Trinidad, El Alto, Montero, Sacaba, Cobija, Riberalta'),
  southAmerica(365, 'Venezuela', 'VE', -4, 'spanish', 0.62, 'Caracas, Maracaibo, Valencia, Mérida, Maracay, Barinas, Cumaná, Barquisimeto, Maturín, Coro, Guanare, Carora'),
  northAmerica(26, 'USA', 'US', -6, 'english', 0.78, 'Boston, Chicago, Houston, Denver, Portland, Phoenix, Atlanta, Nashville, Detroit, Memphis, Tampa, Oakland, Omaha, Tucson, Columbus'),
  northAmerica(12, 'Mexico', 'MX', -6, 'spanish', 0.82, 'Monterrey, Guadalajara, Puebla, Toluca, León, Tijuana, Morelia, Querétaro, Mérida, Oaxaca, Veracruz, Pachuca, Durango, Culiacán'),
  northAmerica(72, 'Canada', 'CA', -7, 'english', 0.7, 'Toronto, Vancouver, Calgary, Edmonton, Winnipeg, Halifax, Ottawa, Hamilton, Regina, Victoria, Kelowna, Windsor'),
  northAmerica(289, 'Costa Rica', 'CR', -6, 'spanish', 0.64, 'San José, Alajuela, Cartago, Heredia, Liberia, Puntarenas, Limón, Nicoya, Turrialba, Grecia, Quepos, Golfito'),
  northAmerica(291, 'Honduras', 'HN', -6, 'spanish', 0.58, 'Tegucigalpa, San Pedro, La Ceiba, Comayagua, Choluteca, Danlí, Juticalpa, Tela, Tocoa, Olanchito, Yoro, Gracias'),
  northAmerica(290, 'Guatemala', 'GT', -6, 'spanish', 0.55, 'Guatemala, Antigua, Cobán, Escuintla, Jalapa, Zacapa, Mixco, Sololá, Chiquimula, Huehuetenango, Quetzaltenango, Retalhuleu'),
  africa(305, 'Egypt', 'EG', 2, 'arabic', 0.7, 'Cairo, Alexandria, Giza, Suez, Port Said, Ismailia, Luxor, Aswan, Tanta, Mansoura, Damietta, Fayoum'),
  africa(303, 'Morocco', 'MA', 1, 'arabic', 0.84, 'Casablanca, Rabat, Fès, Tanger, Agadir, Marrakech, Oujda, Meknès, Tétouan, Safi, Kénitra, Nador'),
  africa(304, 'Tunisia', 'TN', 1, 'arabic', 0.66, 'Tunis, Sfax, Sousse, Bizerte, Gabès, Monastir, Kairouan, Gafsa, Béja, Zarzis, Tozeur, Mahdia'),
  africa(306, 'Nigeria', 'NG', 1, 'african', 0.74, 'Lagos, Abuja, Kano, Ibadan, Enugu, Aba, Jos, Benin, Warri, Calabar, Ilorin, Owerri'),
  africa(323, 'Senegal', 'SN', 0, 'african', 0.76, 'Dakar, Thiès, Kaolack, Ziguinchor, Touba, Mbour, Rufisque, Diourbel, Louga, Tambacounda, Kolda, Matam'),
  africa(322, 'South Africa', 'ZA', 2, 'african', 0.64, 'Johannesburg, Cape Town, Durban, Pretoria, Polokwane, Kimberley, Soweto, Rustenburg, East London, Bloemfontein, Nelspruit, Stellenbosch'),
  asia(52, 'Japan', 'JP', 9, 'japanese', 0.82, 'Tokyo, Osaka, Nagoya, Sapporo, Kobe, Kyoto, Hiroshima, Sendai, Fukuoka, Niigata, Kumamoto, Nagasaki, Kanazawa, Okayama'),
  asia(292, 'South Korea', 'KR', 9, 'korean', 0.78, 'Seoul, Busan, Daegu, Incheon, Gwangju, Daejeon, Ulsan, Suwon, Jeonju, Pohang, Gimcheon, Changwon'),
  asia(99, 'China', 'CN', 8, 'chinese', 0.6, 'Beijing, Shanghai, Guangzhou, Shenzhen, Wuhan, Chengdu, Tianjin, Nanjing, Dalian, Qingdao, Hangzhou, Changsha'),
  asia(352, 'India', 'IN', 5.5, 'indian', 0.5, 'Mumbai, Kolkata, Chennai, Goa, Pune, Kochi, Hyderabad, Jaipur, Guwahati, Shillong, Bhopal, Mysore'),
  asia(353, 'Indonesia', 'ID', 7, 'malay', 0.54, 'Jakarta, Surabaya, Bandung, Medan, Makassar, Semarang, Malang, Padang, Solo, Bali, Palembang, Samarinda'),
  asia(354, 'Malaysia', 'MY', 8, 'malay', 0.5, 'Kuala Lumpur, Johor, Penang, Ipoh, Melaka, Kedah, Perak, Sabah, Sarawak, Pahang, Kelantan, Terengganu'),
  asia(355, 'Vietnam', 'VN', 7, 'vietnamese', 0.55, 'Hà Nội, Sài Gòn, Đà Nẵng, Huế, Hải Phòng, Cần Thơ, Nam Định, Vinh, Thanh Hóa, Pleiku, Quy Nhơn, Nha Trang'),
  asia(356, 'Uzbekistan', 'UZ', 5, 'eastSlavic', 0.62, 'Tashkent, Samarkand, Bukhara, Andijan, Namangan, Fergana, Nukus, Termez, Navoi, Qarshi, Kokand, Urgench'),
  asia(301, 'Iran', 'IR', 3.5, 'persian', 0.72, 'Tehran, Isfahan, Tabriz, Shiraz, Mashhad, Ahvaz, Rasht, Kerman, Qom, Yazd, Arak, Hamadan'),
  asia(310, 'Saudi Arabia', 'SA', 3, 'arabic', 0.66, 'Riyadh, Jeddah, Dammam, Mecca, Medina, Abha, Tabuk, Buraidah, Hail, Jizan, Najran, Taif'),
  asia(311, 'Qatar', 'QA', 3, 'arabic', 0.6, 'Doha, Al Wakrah, Al Khor, Al Rayyan, Umm Salal, Lusail, Dukhan, Mesaieed, Al Shamal, Al Gharafa, Muaither, Al Sailiya'),
  oceania(34, 'Australia', 'AU', 10, 'english', 0.7, 'Sydney, Melbourne, Brisbane, Perth, Adelaide, Newcastle, Canberra, Geelong, Hobart, Darwin, Cairns, Wollongong'),
  oceania(148, 'New Zealand', 'NZ', 12, 'english', 0.52, 'Auckland, Wellington, Christchurch, Dunedin, Hamilton, Napier, Nelson, Tauranga, Rotorua, Invercargill, Whangarei, Timaru'),
  oceania(149, 'Fiji', 'FJ', 12, 'english', 0.35, 'Suva, Nadi, Lautoka, Ba, Labasa, Sigatoka, Rewa, Tavua, Nasinu, Savusavu, Navua, Levuka'),
]
