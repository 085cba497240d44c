#include "engine/display/Clip.h"

#include "engine/draw/Page.h"

#include <algorithm>
#include <utility>

Clip::Clip(std::vector<Texture> frames, double framesPerSecond) : rate_(framesPerSecond) {
    this->frames(std::move(frames));
}

void Clip::frame(int to) {
    frame_ = std::clamp(to, 0, std::max(0, frames() - 1));
    passed = 0;
    resting = false;
    if (!pictures.empty()) texture(pictures[frame_]);
}

void Clip::frames(std::vector<Texture> frames) {
    pictures = std::move(frames);
    seconds.assign(pictures.size(), 0);
    if (pictures.empty()) texture({});
    frame(0);
}

void Clip::rate(double framesPerSecond) { rate_ = framesPerSecond; }
void Clip::loops(bool to) { loops_ = to; }
void Clip::pause() { playing_ = false; }

void Clip::frameSeconds(int frame, double to) {
    if (frame >= 0 && frame < frames()) seconds[frame] = to;
}

void Clip::play() {
    playing_ = true;
    if (resting) frame(0);
}

void Clip::stop() {
    playing_ = false;
    frame(0);
}

// Lets the driver have all frames before they are shown, and keep them while the clip runs.
static void expectFrames(const std::vector<Texture>& frames, const Texture& shown) {
    if (!shown) return;
    const Page* last = shown.page().get();
    for (const Texture& frame : frames)
        if (frame && frame.page().get() != std::exchange(last, frame.page().get()))
            shown.page()->next.insert(frame.page());
}

void Clip::advance(double by) {
    if (!playing()) return;
    expectFrames(pictures, texture());
    passed += by;
    while (!pictures.empty()) {
        const double length = seconds[frame_] > 0 ? seconds[frame_] : 1 / rate_;
        // `passed` is a sum of sixtieths. Rounding errors may leave it slightly below a frame's length.
        if (passed < length - 1e-6) return;
        const double rest = passed - length;
        if (frame_ + 1 == frames()) {
            if (loops_) frame(0);
            passed = rest;
            break;
        }
        frame(frame_ + 1);
        passed = rest;
    }
    resting = !loops_ || pictures.empty();
    complete();  // comes last, since a listener may dispose the clip
}
