/*
 * Links client and game server through a pair of strings per connection instead of a network. The
 * client's end fills `up` and empties `down`, while carry() does the reverse for the server.
 * Nothing moves between the two until carry() is called.
 */
#include "tour/MemoryConnections.h"

using standin::multiplayer::GameServer;

struct MemoryConnections::Pipe {
    class End : public Connection::Wire {
    public:
        explicit End(std::shared_ptr<Pipe> pipe) : pipe(std::move(pipe)) {}
        ~End() override { pipe->open = false; }

        // The text is taken over even if the pipe is closed; the result tells the client whether
        // it is still open.
        bool write(std::string& unsent) override { return pipe->up += std::exchange(unsent, {}), pipe->open; }
        bool read(std::string& come) override { return come += std::exchange(pipe->down, {}), pipe->open; }

    private:
        const std::shared_ptr<Pipe> pipe;
    };

    std::string up, down;
    bool open = true;
    standin::multiplayer::ConnectionId connection = standin::multiplayer::noConnection;
};

MemoryConnections::MemoryConnections(standin::Operator& server) : server(server) {
    Connection::dial = [this](const Connection::Address&) {
        return std::make_unique<Pipe::End>(pipes.emplace_back(std::make_shared<Pipe>()));
    };
}

MemoryConnections::~MemoryConnections() { Connection::dial = {}; }

void MemoryConnections::carry() {
    server.withGameServer([this](GameServer& games, standin::Clock::Time now) {
        games.advance(now);
        std::erase_if(pipes, [&](const std::shared_ptr<Pipe>& pipe) {
            if (pipe->connection == standin::multiplayer::noConnection) pipe->connection = games.opened(now);
            if (onClientLines && !pipe->up.empty()) onClientLines(pipe->up);
            if (!pipe->up.empty()) games.received(pipe->connection, std::exchange(pipe->up, {}), now);
            // `down` may still hold text the client hasn't read. With 40 old and 10 new
            // characters, editServerLines gets the last 10, so nothing is edited twice.
            const std::size_t unread = pipe->down.size();
            pipe->open = games.takeOutput(pipe->connection, pipe->down) && pipe->open;
            if (editServerLines && pipe->down.size() > unread) {
                std::string lines = pipe->down.substr(unread);
                editServerLines(lines);
                pipe->down.replace(unread, std::string::npos, lines);
            }
            if (!pipe->open) games.closed(pipe->connection, now);
            return !pipe->open;
        });
    });
}

void MemoryConnections::cut() {
    // Only marks the pipes; the next carry() tells the game server and drops them.
    for (const auto& pipe : pipes) pipe->open = false;
}
