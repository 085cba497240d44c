// A knob on a bar, which sets the volume of music or of effects. The knob follows the finger smoothly, but the volume
// changes in steps of a tenth.
#pragma once

#include "client/manager/SoundManager.h"
#include "engine/display/Image.h"

class VolumeKnob : public Image {
public:
    VolumeKnob(Texture, SoundKind, double silentX, double travel);

    void setFilledBar(Node& bar);  // this bar always ends at the knob, and so shows the volume

    static double volumeAt(double share);  // `share`: how far the knob is along the bar, from 0 to 1

protected:
    void touched(std::span<const Touch>) override;

private:
    void moveTo(double x);

    const SoundKind kind;
    const double silentX, travel;
    Node* filled = nullptr;
};
