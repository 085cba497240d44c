// Three small reels of foes. If all three show the same foe, he comes to battle.
#pragma once

#include "engine/display/Image.h"
#include "engine/motion/Timer.h"
#include "records/boards/JourneySpec.h"

namespace boards {

class FightSlot : public Node {
public:
    explicit FightSlot(int bosses);

    void rest(const std::vector<int>& symbols);
    void spin();
    void stop(const std::vector<int>& symbols, std::function<void(int boss)>);  // reports the foe; 0: no battle

private:
    struct Reel {
        Image *shown, *coming;
        bool spinning = false;
    };
    void turn();
    void settle(Reel&, int symbol);
    std::vector<int> checked(std::vector<int> symbols) const;

    const int bosses;
    std::vector<Reel> reels;
    Timer turning;
};

}  // namespace boards
