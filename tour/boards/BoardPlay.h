// The rounds that the tour plays on a board, and how it judges them. Each kind of show brings its own, and its watcher.
#pragma once

#include "tour/boards/BoardPlayer.h"

#include <memory>

class Visit;

using Look = std::function<void(std::string_view moment)>;  // told of moments that are worth a picture

void insist(bool held, const std::string& otherwise);       // throws unless it held
const Node* shown(const Node& in, const std::string& key);  // what shows this picture, or one of this clip
Json stakesIn(const Json& round);                           // by box

// A gold ring lies around a lamp, or a racer's number, if the player has bet on it, and only then.
void judgeRing(const BoardPlayer&, const Node& mark, bool backed);

// Holds one run of the show against the server's reply.
class ShowWatcher {
public:
    virtual ~ShowWatcher() = default;
    virtual void tick(const Look&) = 0;
    virtual void ended() = 0;                              // the panel is coming back
    virtual std::vector<std::string> winners() const = 0;  // the boxes that the reply names
};

struct BoardPlay {
    std::vector<std::string> outcomes;  // for scripts, beyond winning and losing
    std::function<std::unique_ptr<ShowWatcher>(BoardPlayer&, const Json& reply)> watch;
};

BoardPlay playOf(const boards::LightSpec&);
BoardPlay playOf(const boards::RaceSpec&);

// What the board tells when it has opened.
void judgeOpening(const BoardPlayer&, const Json& init, const Json& last);  // `last` is the reply with the last round
// The latest rounds, the newest first; `unseen` of them have ended, but nobody here has seen them yet.
void judgeHistory(const BoardPlayer&, const Json& round, std::size_t unseen = 0);
std::vector<int> winningLamps(const Json& winpos);

// Sees a round until the panel is back with the result, and returns the reply. `begin` makes the client draw, or waits
// until it does.
Json watchRound(
    BoardPlayer&, const std::string& outcome, const Fn& begin, const Look& = [](std::string_view) {});

// Sees the awards and the count, until the next round can be bet on or is staked by AUTO.
void watchPayout(
    BoardPlayer&, const Json& reply, const Look& = [](std::string_view) {});

void turnRules(Visit&, const boards::BoardSpec&);
void leaveBoard(Visit&);
void visitSharedBoard(Visit&);  // from the lobby
