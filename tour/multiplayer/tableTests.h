// What the tests of tables on the game server have in common.
#pragma once

#include "client/Enviroment.h"
#include "client/screens/multiplayer/ServerTable.h"
#include "operator/multiplayer/GameServer.h"
#include "tour/reading.h"
#include "tour/tiles.h"

#include <sstream>

// Log the player in and lead him to a table of this game: to its screen, to the question how much he buys in for, and
// to a seat. They return false if that fails.
inline bool enters(World& world, std::string_view game) { return world.enterLobby() && enterByTile(world, game); }

inline bool isAskedToBuyIn(World& world, std::string_view game) {
    return enters(world, game) && world.runUntil([&] { return world.find<multiplayer::BuyIn>() != nullptr; }, 30);
}

inline bool sitsDown(World& world, std::string_view game) {
    const bool asked = isAskedToBuyIn(world, game);
    world.run(0.5);  // at first the question takes no touch
    return asked && world.tap(multiplayer::translate("sitdown"));
}

// Waits until the player has to move.
inline bool getsTurn(World& world) {
    const auto* table = world.find<multiplayer::ServerTable>();
    return table && world.runUntil([&] { return table->shownTable().contains("legal"); }, 300);
}

// Changes the game server's messages from now on, before the client gets them.
inline void editNews(World& world, std::function<void(Json& message)> edit) {
    world.connections.editServerLines = [edit = std::move(edit)](std::string& lines) {
        std::istringstream messages(std::exchange(lines, {}));
        for (std::string text; std::getline(messages, text);) {
            Json message = Json::parse(text);
            edit(message);
            lines += message.dump() + '\n';
        }
    };
}

// Another player, who sits down at the table of the client's player.
class Neighbour {
public:
    Neighbour(World& world, const char* game, const Json& table) : world(world), table(table) {
        const std::string session = world.server.openSession("linh");
        std::string ticket;
        world.server.withGameServer([&](standin::multiplayer::GameServer& games, auto now) {
            connection = games.opened(now);
            ticket = games.ticketFor(
                {{"linh", "Linh", "player linh", 5}, session, game, table.at("tableid"), table.at("stake")}, now);
        });
        send(multiplayer::ask::join, {{"ticket", ticket}});
    }

    void send(std::string_view event, const Json& data) {
        world.server.withGameServer([&](standin::multiplayer::GameServer& games, auto now) {
            games.received(connection, Json{{"event", event}, {"data", data}}.dump() + "\n", now);
        });
    }

    void buyIn(int seat) {
        const Json& offer = table.at("buy");
        send(multiplayer::ask::buy,
             {{"offer", offer.at("offer").get<int>() + 1}, {"amount", offer.at("minbuy")}, {"seatindex", seat}});
    }

private:
    World& world;
    const Json table;
    int connection = 0;
};
