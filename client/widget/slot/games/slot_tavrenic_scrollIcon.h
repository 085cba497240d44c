// A strip that shows three icons side by side. New icons roll in from above or below, until `setResult` names the ones
// that stay.
#pragma once

#include "engine/display/Image.h"
#include "engine/motion/Steps.h"
#include "engine/motion/Timer.h"
#include "records/slots/games/slot_tavrenic.h"

#include <array>
#include <optional>

class slot_tavrenic_scrollIcon : public Node {
public:
    using Icons = std::array<std::string, 3>;  // the names of three pictures

    slot_tavrenic_scrollIcon(const slots::tavrenic::Strip&, Icons shown);

    void startRoll(std::function<Icons()> more);  // calls `more` again and again for the next icons
    void setResult(double delay, const Icons&, Done rested);

private:
    void roll();
    void show(const std::array<Image*, 3>&, const Icons&);
    void placeIcons();

    const slots::tavrenic::Strip& strip;
    std::array<Image*, 3> leaving, coming;
    Icons next;
    std::function<Icons()> more;
    std::optional<Icons> result;
    bool last = false;  // true: the icons that roll in now are the result
    Done rested;
    double rolled = 0;  // how far the icons have moved towards their next place, in units
    Timer rolling;
};
