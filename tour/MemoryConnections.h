// Queues in memory that replace the client's connections to the stand-in's game server.
#pragma once

#include "engine/net/Connection.h"
#include "operator/Operator.h"

#include <functional>

class MemoryConnections {
public:
    explicit MemoryConnections(standin::Operator&);  // from now on the client connects through these queues
    ~MemoryConnections();

    void carry();  // lets the game server act, then delivers the messages of both sides
    void cut();    // breaks all open connections

    std::function<void(const std::string& lines)> onClientLines;  // gets what the client sends
    std::function<void(std::string& lines)> editServerLines;      // may change the game server's messages

private:
    struct Pipe;
    standin::Operator& server;
    std::vector<std::shared_ptr<Pipe>> pipes;  // shared with the client's end; either may be destroyed first
};
