// A frame animation. It plays while it is on a clock (`Clock::add`); without one, its frame can be set by hand.
#pragma once

#include "engine/display/Image.h"
#include "engine/motion/Signal.h"

#include <vector>

class Clip : public Image {
public:
    explicit Clip(std::vector<Texture> frames, double framesPerSecond = 12);

    Signal<> complete;  // at the end of every pass, also if it loops; without frames, in the next tick

    int frame() const { return frame_; }
    int frames() const { return int(pictures.size()); }
    void frame(int);  // counted from 0
    void frames(std::vector<Texture>);
    void rate(double framesPerSecond);             // may change while it runs
    void frameSeconds(int frame, double seconds);  // one frame of its own duration
    void loops(bool);                              // at first true; false: it plays once, and rests on its last frame
    void play();                                   // goes on from its frame, or begins again if it has come to rest
    void pause();
    void stop();  // back to frame 0
    bool playing() const { return playing_ && !resting; }

private:
    friend class Clock;
    void advance(double seconds);

    std::vector<Texture> pictures;
    std::vector<double> seconds;  // of each frame; 0: by the rate
    double rate_, passed = 0;
    int frame_ = 0;
    bool loops_ = true, playing_ = true;
    bool resting = false;  // after its single pass
};
