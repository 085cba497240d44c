// The rounds that the tour plays on a board, and how it judges them. Each kind of show has its own rounds and watcher.
#pragma once

#include "tour/boards/BoardPlayer.h"

#include <memory>

class Visit;

using Look = std::function<void(std::string_view moment)>;  // is called at moments that are worth a picture

void insist(bool held, const std::string& otherwise);  // throws unless it held
// The node that shows this picture, or a frame of this clip; null if there is none.
const Node* shown(const Node& in, const std::string& key);
Json stakesIn(const Json& round);  // the player's stakes, by box

// A gold ring must lie around a lamp, or around a racer's number, if the player has bet on it, and only then.
void judgeRing(const BoardPlayer&, const Node& mark, bool backed);

// Compares one run of the show with the server's reply.
class ShowWatcher {
public:
    virtual ~ShowWatcher() = default;
    virtual void tick(const Look&) = 0;
    virtual void ended() = 0;                              // is called as the panel comes back
    virtual std::vector<std::string> winners() const = 0;  // the boxes that have won by the reply
};

struct BoardPlay {
    std::vector<std::string> outcomes;  // that the server can be scripted to draw, besides a win and a loss
    std::function<std::unique_ptr<ShowWatcher>(BoardPlayer&, const Json& reply)> watch;
};

BoardPlay playOf(const boards::LightSpec&);
BoardPlay playOf(const boards::RaceSpec&);

// Judges what the board shows when it has opened.
void judgeOpening(const BoardPlayer&, const Json& init, const Json& last);  // `last` is the reply with the last round
// Judges the row of the latest rounds, the newest first. It doesn't show the newest `unseen` rounds of the reply yet.
void judgeHistory(const BoardPlayer&, const Json& round, std::size_t unseen = 0);
std::vector<int> winningLamps(const Json& winpos);

// Watches a round until the panel is back with the result, and returns the reply. `begin` makes the client draw, or
// waits until it does.
Json watchRound(
    BoardPlayer&, const std::string& outcome, const Fn& begin, const Look& = [](std::string_view) {});

// Watches the awards and the count, until the next round can be bet on or is staked by AUTO.
void watchPayout(
    BoardPlayer&, const Json& reply, const Look& = [](std::string_view) {});

void turnRules(Visit&, const boards::BoardSpec&);
void leaveBoard(Visit&);
void visitSharedBoard(Visit&);  // from the lobby
