// The latest winning numbers, each in its pocket's colour, the newest set apart at the left.
#pragma once

#include "client/Json.h"
#include "engine/display/Node.h"
#include "engine/motion/Timer.h"
#include "records/tables/TableSpec.h"

class Text;

namespace tables {

class History : public Node {
public:
    History(const StripSpec&, const WheelSpec&);

    void show(const Json& results);  // newest first; places beyond them keep what they show
    void flash(bool);                // the newest

private:
    const WheelSpec& wheel;
    std::vector<::Text*> slots;
    Node& highlight;
    Timer winTimer;
    bool updated = false;
};

}  // namespace tables
