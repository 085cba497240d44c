// The client's lines to the stand-in's game server, as queues in memory.
#pragma once

#include "engine/net/Line.h"
#include "operator/Operator.h"

#include <functional>

class MemoryLines {
public:
    explicit MemoryLines(standin::Operator&);  // from now on the client's lines lead here
    ~MemoryLines();

    void carry();  // after the game server has had its turn
    void cut();    // breaks all open lines

    std::function<void(const std::string& mail)> listen;  // hears what the client says
    std::function<void(std::string& mail)> spoil;         // may change what the client is told, on its way

private:
    struct Pipe;
    standin::Operator& server;
    std::vector<std::shared_ptr<Pipe>> pipes;  // shared with the client's end, which may go first or last
};
