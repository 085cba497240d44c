// The base of the classes that play a lobby and its pop-ups.
#pragma once

#include "client/global.h"
#include "client/parameters/lobbyInfo.h"
#include "engine/ui/Alert.h"
#include "tour/Visit.h"

#include <chrono>
#include <string>

class PopUpPlayer {
public:
    PopUpPlayer(Visit& visit, std::string name) : visit(visit), world(visit.world), name(std::move(name)) {}
    ~PopUpPlayer() { lobbyInfo.needUpdateLobby = true; }

protected:
    // A delay after which a reply comes too late: the client has given up waiting, though the server has acted at once.
    static constexpr std::chrono::seconds tooLate{35};

    void must(bool held, const std::string& otherwise) const { ::must(held, name + ": " + otherwise); }
    void savePicture(const std::string& moment) { visit.savePicture(name + "-" + moment); }

    void tap(Node* node, const std::string& what) {
        must(node && world.stage.tap(*node), what + " can't be tapped");
        world.run(0.1);
    }

    void confirmMessage() {
        must(world.runUntil([&] { return world.find<Alert>() != nullptr; }, 40), "no message says what went wrong");
        while (world.find<Alert>()) must(world.tap("OK"), "a message can't be confirmed");
        world.run(tooLate.count() - 29);
    }

    // Stops the lobby's polls, so that only the replies to the pop-up's requests bring a balance.
    static void holdPolls() { lobbyInfo.needUpdateLobby = false; }

    Money inWallet(std::string_view wallet) const {
        return world.server.ledger().balance(
            standin::Player{.user = "mira", .name = "", .password = ""}.account(wallet));
    }

    Visit& visit;
    World& world;

private:
    const std::string name;
};
