// A strip with places for three icons. Icons roll through the strip, up or down, until `setResult` names those that
// come to rest.
#pragma once

#include "engine/display/Image.h"
#include "engine/motion/Steps.h"
#include "engine/motion/Timer.h"
#include "records/slots/games/slot_tavrenic.h"

#include <array>
#include <optional>

class slot_tavrenic_scrollIcon : public Node {
public:
    using Icons = std::array<std::string, 3>;  // names of pictures

    slot_tavrenic_scrollIcon(const slots::tavrenic::Strip&, Icons shown);

    void startRoll(std::function<Icons()> more);  // `more` is called again and again for the next icons
    void setResult(double delay, const Icons&, Done rested);

private:
    void roll();
    void show(const std::array<Image*, 3>&, const Icons&);
    void lay();

    const slots::tavrenic::Strip& strip;
    std::array<Image*, 3> leaving, coming;
    Icons next;
    std::function<Icons()> more;
    std::optional<Icons> result;
    bool last = false;  // the icons that roll in now are the result
    Done rested;
    double rolled = 0;  // how far the icons are on their way to the next place, in units
    Timer rolling;
};
