// The place where the hero meets his foe, with everything that flies between them. The arena plays the moves of a
// battle, and knows no rules.
#pragma once

#include "engine/display/Image.h"
#include "engine/motion/Signal.h"
#include "engine/motion/Steps.h"
#include "records/boards/JourneySpec.h"

namespace boards {

class Actor : public Node {
public:
    Actor(const Fighter&, Spot at);

    const Fighter& fighter;

    void pose(Name);
    Name pose() const { return held; }
    void flinch();  // the fighter shows pain for a moment, and then takes the former pose again
    void go(double x, double seconds, double y = heroAt.y);

private:
    void show(Name pose);

    Image* picture;
    Name held;
    Clock::Call recovery;
};

class Arena : public Node {
public:
    Arena();

    Signal<bool> shakes;

    Actor& enter(Who, const Fighter&, Spot at);
    Actor* actor(Who who) const { return actors[int(who)]; }
    Node& floor() const { return *floor_; }  // the layer with the fighters, captions and banners

    void play(const Move&, Done);
    void interrupt() { playing.renew(); }
    void clearSprays() { sprays->clear(); }
    void reset();

private:
    void act(const cue::Pose&);
    void act(const cue::Go&);
    void act(const cue::Hit&);
    void act(const cue::Sound&);
    void act(const cue::Shake&);
    void act(const cue::Spray&);
    void act(const cue::Piece&);

    Node *floor_, *sprays;
    Actor* actors[2] = {};
    Scope playing;
};

}  // namespace boards
