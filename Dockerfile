FROM node:24-slim
WORKDIR /app
# Settings for the app may come with the container: whoever runs it must be able to build it anew.
RUN chown node .
USER node
COPY --chown=node package.json package-lock.json ./
RUN npm ci --omit=dev
COPY --chown=node . .
RUN npm run build
ENV HOST=0.0.0.0
EXPOSE 8080
CMD ["node", "--import", "tsx", "server/main.ts"]
