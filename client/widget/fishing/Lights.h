// The moving parts of the fishing table's background, a sunken hall: daylight that wanders through the water, a swaying
// chandelier, and bubbles.
#pragma once

#include "client/widget/fishing/FishClips.h"

namespace multiplayer::fishing {

class Lights : public Node {
public:
    Lights();

protected:
    void build() override;
    void draw(Canvas&) const override;

private:
    const Texture chandelier, beam, ripple, glow;
};

}  // namespace multiplayer::fishing
