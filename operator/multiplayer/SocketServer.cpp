/*
 * Accepts clients on a loopback TCP port and carries bytes between their sockets and the game
 * server. A single thread does the work: it polls for input, then within one withServer call
 * admits new sockets, advances the game and serves the peers, dropping those that are finished.
 * Once the constructor has started the thread, the list of peers belongs to it until the
 * destructor has joined it.
 */
#include "operator/multiplayer/SocketServer.h"

#include <netinet/in.h>
#include <netinet/tcp.h>
#include <poll.h>
#include <sys/socket.h>
#include <unistd.h>
#include <system_error>

namespace standin::multiplayer {
SocketServer::SocketServer(WithServer withServer)
    : withServer(std::move(withServer)), listener(socket(AF_INET, SOCK_STREAM | SOCK_NONBLOCK | SOCK_CLOEXEC, 0)) {
    // The port stays 0, so the system picks a free one, and getsockname then writes that port into
    // this same address.
    sockaddr_in address{};
    address.sin_family = AF_INET;
    address.sin_addr.s_addr = htonl(INADDR_LOOPBACK);
    socklen_t size = sizeof address;
    auto* any = reinterpret_cast<sockaddr*>(&address);
    if (bind(listener, any, size) != 0 || listen(listener, SOMAXCONN) != 0 || getsockname(listener, any, &size) != 0)
        throw std::system_error(errno, std::generic_category(), "The game server can't listen");
    port_ = ntohs(address.sin_port);
    thread = std::jthread([this](std::stop_token stop) { run(stop); });
}

SocketServer::~SocketServer() {
    // Assigning an empty jthread requests the stop and waits for run() to end, so the sockets
    // below aren't closed while they are in use.
    thread = {};
    for (const Peer& peer : peers) close(peer.socket);
    close(listener);
}

void SocketServer::run(std::stop_token stop) {
    constexpr int mostMilliseconds = 50;  // the longest wait, so that robots and time-outs aren't late
    while (!stop.stop_requested()) {
        std::vector<pollfd> watched{{listener, POLLIN, 0}};
        for (const Peer& peer : peers) watched.push_back({peer.socket, POLLIN, 0});
        // The result isn't needed: the sockets are non-blocking and are tried in each round
        // anyway, so this only decides how long to sleep.
        poll(watched.data(), watched.size(), mostMilliseconds);
        withServer([this](GameServer& server, Clock::Time now) {
            admit(server, now);
            server.advance(now);
            std::erase_if(peers, [&](Peer& peer) {
                if (serve(peer, server, now)) return false;
                server.closed(peer.connection, now);
                close(peer.socket);
                return true;
            });
        });
    }
}

void SocketServer::admit(GameServer& server, Clock::Time now) {
    for (int socket; (socket = accept4(listener, nullptr, nullptr, SOCK_NONBLOCK | SOCK_CLOEXEC)) >= 0;) {
        const int on = 1;
        setsockopt(socket, IPPROTO_TCP, TCP_NODELAY, &on, sizeof on);
        if (const ConnectionId connection = server.opened(now); connection != noConnection)
            peers.push_back({socket, connection});
        else
            close(socket);
    }
}

bool SocketServer::serve(Peer& peer, GameServer& server, Clock::Time now) {
    char bytes[2 * GameServer::longestLine];
    const ssize_t come = recv(peer.socket, bytes, sizeof bytes, 0);
    if (come == 0 || (come < 0 && errno != EAGAIN)) return false;
    if (come > 0) server.received(peer.connection, {bytes, std::size_t(come)}, now);
    const bool open = server.takeOutput(peer.connection, peer.unsent);
    const ssize_t sent =
        peer.unsent.empty() ? 0 : send(peer.socket, peer.unsent.data(), peer.unsent.size(), MSG_NOSIGNAL);
    // What the socket didn't take stays in `unsent` and goes out first in a later round.
    if (sent > 0) peer.unsent.erase(0, std::size_t(sent));
    return open;
}
}  // namespace standin::multiplayer
