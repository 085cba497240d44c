// An animated scene with a ring of lamps around a hero who rides through a landscape. The light keeps running until the
// small reels (`FightSlot`) have stopped, the battle that they may bring is over, and the side bet is decided. After a
// special round or a battle, the scene begins anew in a landscape chosen at random.
#pragma once

#include "client/widget/board/lights/Battle.h"
#include "client/widget/board/lights/FightSlot.h"
#include "client/widget/board/lights/LampRing.h"
#include "client/widget/board/Sequence.h"
#include "client/widget/board/Show.h"

namespace boards {

class Journey : public Show {
public:
    Journey(const LightSpec&, const JourneySpec&, const Setup&);

    void open(Done) override;
    void showLastRound(const DrawResult& last) override;
    void run(const DrawResult&, Done) override;

private:
    void tick();
    void showScenery(const Scenery&);
    void showLogo();
    void bringHero();
    void idle();
    void fadeIndicators(double to);
    void showSide(std::size_t which);
    void shake(bool on);

    void slotStopped(int boss, Done settled);
    void addStops();
    void addAllLights();
    void addBonusShow();
    void showResult();
    void addSceneChange();
    void restart();

    const LightSpec& spec;
    const JourneySpec& scene;
    Node *land, *grounds, *indicator, *announcements;
    Arena* arena;
    LampRing* ring;
    FightSlot* slot;
    std::unique_ptr<Battle> battle;
    const Scenery* scenery = nullptr;
    DrawResult result;

    double landSpeed = 1;  // units a tick
    std::size_t side = 0;
    bool cycling = false, shaking = false, fought = false;
    Clock::Call opening, idling;
    Fn lapsDone;
    Timer ticking;
    Sequence steps{scope()};
};

}  // namespace boards
