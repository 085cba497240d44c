// Three small reels with pictures of foes. If all three stop on the same foe, a battle with that foe follows.
#pragma once

#include "engine/display/Image.h"
#include "engine/motion/Timer.h"
#include "records/boards/JourneySpec.h"

namespace boards {

class FightSlot : public Node {
public:
    explicit FightSlot(int bosses);

    void showSymbols(const std::vector<int>& symbols);
    void spin();
    // Calls back with the foe's number; 0: no battle.
    void stop(const std::vector<int>& symbols, std::function<void(int boss)>);

private:
    struct Reel {
        Image *shown, *coming;
        bool spinning = false;
    };
    void turn();
    void settle(Reel&, int symbol);
    std::vector<int> validated(std::vector<int> symbols) const;

    const int bosses;
    std::vector<Reel> reels;
    Timer turning;
};

}  // namespace boards
