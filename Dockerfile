FROM node:24-slim
WORKDIR /app
COPY package.json package-lock.json ./
RUN npm ci --omit=dev
COPY . .
RUN npm run build
ENV HOST=0.0.0.0
EXPOSE 8080
USER node
CMD ["node", "--import", "tsx", "server/main.ts"]
