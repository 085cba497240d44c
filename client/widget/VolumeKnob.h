// A knob on a bar. It follows the finger freely; the volume changes in steps of a tenth.
#pragma once

#include "client/manager/SoundManager.h"
#include "engine/display/Image.h"

class VolumeKnob : public Image {
public:
    VolumeKnob(Texture, SoundKind, double silentX, double travel);

    void fill(Node& bar);  // the bar then reaches from its own left end to the knob

    static double volumeAt(double way);  // `way`: the knob's share of the way to full volume

protected:
    void touched(std::span<const Touch>) override;

private:
    void moveTo(double x);

    const SoundKind kind;
    const double silentX, travel;
    Node* filled = nullptr;
};
