// The ring of lamps in a running-light game, and the light that runs over them.
#pragma once

#include "client/widget/board/lights/LampRun.h"
#include "engine/display/Clip.h"
#include "engine/motion/Steps.h"
#include "engine/motion/Timer.h"
#include "records/boards/BoardSpec.h"

namespace boards {

class LampRing : public Node {
public:
    LampRing(const LightSpec&, const std::vector<std::string>& symbols);

    Signal<Spot> moved;  // sent when the light has moved, with its new place
    Signal<> lapsDone;

    void showWon(const std::vector<int>& won);  // lights these lamps; the next run starts from the last of them
    void start(const Bets&);                    // starts the light; the lamps that have won before go out
    void resume();
    void stopOn(int lamp, LampRun::Stop, Done);  // lets the light stop on this lamp, which has won and stays lit
    void halt();                                 // stops the light wherever it is, without a winner
    void markWon(int lamp);

    std::vector<int> won() const;

private:
    struct Lamp {
        const std::string symbol;
        Image *chipEdge, *picture, *glow;
        Clip* sparkle;
        bool won = false;
    };
    void tick();
    void show(const LampRun::Light&);
    void dim();  // darkens all lamps that haven't won
    static void shine(Lamp&, double level, bool glowing);

    const LightSpec& spec;
    std::vector<Lamp> lamps;
    LampRun run;
    Timer ticking;
    int target = 0;
    Done stopped;
};

}  // namespace boards
