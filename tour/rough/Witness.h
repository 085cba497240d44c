// What must hold at every moment at a sound operator, whatever else happens meanwhile. It looks after each tick, and
// throws what doesn't hold.
#pragma once

#include "tour/rough/Mischief.h"

#include <set>

class Alert;

void must(bool held, const std::string& otherwise);  // throws what didn't hold

class Witness {
public:
    Witness(World&, Mischief&);
    ~Witness();

    // The player lifts his hands: whatever takes him away then isn't his doing.
    void rest(double seconds);
    bool restUntil(const std::function<bool()>& reached, double seconds);

    static constexpr Money fortune = 77'000'000;  // more than any bet costs

private:
    void look();
    void staysInRound();
    void opensWhatHeChose();
    void sendsWhatHeSees();
    void asksWhatItCosts(const Alert&);
    void affords(Alert&, Money had);

    World& world;
    Mischief& mischief;
    bool resting = false;
    std::string seenIn, busyIn;              // the latest screen; and the one that he mustn't be taken from, if any
    bool leftOpen = false, inRound = false;  // he has a round open elsewhere; or has begun one here
    std::vector<NodeLink> refusals;          // messages that he has too little money, which are still open
    int calls = 0;                           // how many calls games have made so far
    Money unseen = 0;                        // what a game's latest call has won him, until he has seen it
    Money credit = 0;                        // his balance a tick ago
    std::size_t pages = 0;
    std::vector<std::string> rooms;  // live rooms that he has chosen last, with all his fingers
    std::int64_t chosenAt = 0;
    Money chosen = 0;                          // the amount to be transferred, as he sees it
    std::map<std::string, std::int64_t> sent;  // in which tick each request was last sent to the lobby
    std::set<std::string> actions;             // the actions that have been asked for
    int wrong = 0;                             // ticks for which a question has been out of date
};
