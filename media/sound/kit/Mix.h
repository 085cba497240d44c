// Mixes sounds. Each sound has a loudness, a place between left and right, and a share of echoes.
#pragma once

#include "media/sound/kit/Room.h"

namespace sound {

struct Place {
    double level = 0;   // dB
    double side = 0;    // -1 left to 1 right
    double room = -12;  // dB of the echoes
};

class Mix {
public:
    explicit Mix(const Room& room) : room(room) {}
    Mix& add(Clip clip, double seconds = 0, const Place& place = {});
    Clip all() const;  // all sounds, mixed with their echoes

private:
    Room room;
    Clip dry, forEchoes;
};

}  // namespace sound
