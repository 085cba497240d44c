// Two sharks, one at each side of the reels. They swim in as soon as the node exists.
#pragma once

#include "engine/display/Clip.h"
#include "engine/motion/Steps.h"
#include "records/Assets.h"

#include <vector>

class slot_quillomar2_sharks : public Node {
public:
    slot_quillomar2_sharks();

    void rise();
    void cross(Done turned);  // the sharks turn to each other, call `turned`, and swim out across the reels

private:
    enum class Depth { low, high };
    void show(const ClipArt&, Depth);

    std::vector<Clip*> pair;
};
