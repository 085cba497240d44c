// A judge of what must always hold while the server books correctly, whatever else happens. Looks at the screen after
// each tick, and throws if something is wrong.
#pragma once

#include "tour/rough/ServerFaults.h"

#include <set>

class Alert;

class Witness {
public:
    Witness(World&, ServerFaults&);
    ~Witness();

    // Lets time pass while the player touches nothing. Meanwhile nothing may take the player to another screen.
    void rest(double seconds);
    bool restUntil(const std::function<bool()>& reached, double seconds);

    static constexpr Money fortune = 77'000'000;  // more money than any bet costs

private:
    void look();
    void judgeRound();
    void judgeOpenedPages();
    void judgeTransfers();
    void judgeQuestion(const Alert&);
    void judgeRefusal(Alert&, Money had);

    World& world;
    ServerFaults& faults;
    bool resting = false;
    std::string seenIn, busyIn;  // the latest screen; and the screen that the player must not be taken from, if any
    // Whether the player has a round open that was begun on another screen; and whether one was begun on this screen.
    bool leftOpen = false, inRound = false;
    std::vector<NodeLink> refusals;  // the open messages that say that the player has too little money
    int calls = 0;                   // how many calls games have made so far
    Money unseen = 0;                // the amount that a game's latest call has won, until the player has seen it
    Money lastBalance = 0;           // the player's balance a tick ago
    std::size_t pagesOpened = 0;
    std::vector<std::string> rooms;  // the live rooms chosen at the same moment, by both fingers
    std::int64_t chosenAt = 0;
    Money toTransfer = 0;                      // the amount to be transferred, as it is shown
    std::map<std::string, std::int64_t> sent;  // in which tick each request was last sent to the lobby
    std::set<std::string> actions;             // the actions of all calls so far
    int ticksOutdated = 0;                     // how many ticks long a question has been out of date
};
