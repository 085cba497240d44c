// A bonus scene in which a light runs around a ring of symbols, several times. Each time it stops on the field that the
// server has chosen.
#pragma once

#include "client/widget/board/lights/LampRun.h"
#include "client/widget/slot/Playfield.h"
#include "engine/motion/Timer.h"
#include "records/slots/RunningLightSpec.h"

class RunningLight : public Node {
public:
    struct Run {
        int field;
        Money won;
    };
    static std::vector<Run> runsOf(const Json& bonusdata);

    RunningLight(const Playfield&, const slots::RunningLightSpec&, std::vector<Run>);  // the light starts by itself

    Signal<> over;

    void showWon(Money);  // shows the won amount; called again and again while it is counted into the balance
    void leave(Done gone);

protected:
    void build() override;

private:
    void nextRun();
    void tick();
    void light(int number, double brightness);
    void finishRun();

    const Playfield playfield;
    const slots::RunningLightSpec& spec;
    const std::vector<Run> runs;
    std::size_t run = 0;  // index of the run being played
    std::vector<Clip*> lamps;
    std::vector<bool> won;  // one for each field: whether it has won
    std::vector<Node*> runsLeft;
    Node* picture = nullptr;  // the picture of the symbol that has won last
    Text* total;
    Money sum = 0;
    boards::LampRun lampRun;
    Timer ticking;
};
