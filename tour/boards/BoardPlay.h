// The rounds that the tour plays on a board, and how it judges them. A board is a game with boxes to bet on and a show,
// a race or a running light, that presents the result.
#pragma once

#include "tour/boards/BoardPlayer.h"

#include <memory>

class Visit;

using SavePicture = std::function<void(std::string_view moment)>;  // called at moments that are worth a picture

// The node that shows this picture, or a frame of this clip; null if there is none.
const Node* shown(const Node& in, const std::string& key);
Json stakesIn(const Json& round);  // the player's stakes by box

// A lamp, or a racer's number, must have a gold ring if the player has bet on it, and no ring otherwise.
void judgeRing(const BoardPlayer&, const Node& mark, bool backed);

// Compares one run of the show with the server's reply.
class ShowWatcher {
public:
    virtual ~ShowWatcher() = default;
    virtual void tick(const SavePicture&) = 0;
    virtual void ended() = 0;                              // called when the panel with the boxes comes back
    virtual std::vector<std::string> winners() const = 0;  // the boxes that have won according to the reply
};

struct BoardPlay {
    std::vector<std::string> outcomes;  // words for the server's script, besides "win", "lose" and "item"
    std::function<std::unique_ptr<ShowWatcher>(BoardPlayer&, const Json& reply)> watch;
};

BoardPlay playOf(const boards::LightSpec&);
BoardPlay playOf(const boards::RaceSpec&);

// Judges what the board shows when it has opened.
void judgeOpening(const BoardPlayer&, const Json& init, const Json& last);  // `last` is the reply with the last round
// Judges the row that lists the latest rounds, the newest first. The row doesn't list the newest `unseen` rounds of the
// reply yet.
void judgeHistory(const BoardPlayer&, const Json& round, std::size_t unseen = 0);
std::vector<int> winningLamps(const Json& winpos);

// Watches a round until the panel is back with the result, and returns the server's reply. `begin` makes the client ask
// for the draw, or waits until the client does so by itself.
Json watchRound(
    BoardPlayer&, const std::string& outcome, const Fn& begin, const SavePicture& = [](std::string_view) {});

// Watches how awards are shown and the win is counted, until the player can bet again or AUTO has started the next
// round.
void watchPayout(
    BoardPlayer&, const Json& reply, const SavePicture& = [](std::string_view) {});

void leafThroughRules(Visit&, const boards::BoardSpec&);
void leaveBoard(Visit&);
void visitSharedBoard(Visit&);  // from the lobby
