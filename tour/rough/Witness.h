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
    std::string seenIn, busyIn;              // the latest screen; and if he can't be disturbed there
    bool leftOpen = false, inRound = false;  // a round elsewhere; one that he has begun here
    std::vector<NodeLink> refusals;          // for want of money, that are still open
    int calls = 0;                           // of games, so far
    Money unseen = 0;                        // what the latest of them has won him, until he has seen it
    Money credit = 0;                        // a tick ago
    std::size_t pages = 0;
    std::vector<std::string> rooms;  // that he has chosen last, with all his fingers
    std::int64_t chosenAt = 0;
    Money chosen = 0;                          // to be transferred, as he sees it
    std::map<std::string, std::int64_t> sent;  // in which tick he asked the lobby for each last
    std::set<std::string> actions;             // that have been asked for
    int wrong = 0;                             // ticks for which a question has been out of date
};
