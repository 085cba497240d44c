// The TCP side of the game server: accepts connections on this machine, and passes on what their clients and the game
// server send each other. Runs in a thread of its own.
#pragma once

#include "operator/multiplayer/GameServer.h"

#include <thread>

namespace standin::multiplayer {
// Calls a function with the game server and the time. Nobody else uses the game server during the call.
using WithServer = std::function<void(const std::function<void(GameServer&, Clock::Time)>&)>;

class SocketServer {
public:
    explicit SocketServer(WithServer);  // listens on any free port
    ~SocketServer();

    std::uint16_t port() const { return port_; }

private:
    struct Peer {
        int socket;
        ConnectionId connection;
        std::string unsent{};
    };

    void run(std::stop_token);
    void admit(GameServer&, Clock::Time);
    static bool serve(Peer&, GameServer&, Clock::Time);  // false if the connection must be closed

    const WithServer withServer;
    const int listener;
    std::uint16_t port_ = 0;
    std::vector<Peer> peers;
    std::jthread thread;
};
}  // namespace standin::multiplayer
