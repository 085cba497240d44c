// Two sharks, one at each side of the reels. They come by themselves.
#pragma once

#include "engine/display/Clip.h"
#include "engine/motion/Steps.h"
#include "records/Assets.h"

#include <vector>

class slot_quillomar2_sharks : public Node {
public:
    slot_quillomar2_sharks();

    void rise();
    void cross(Done turned);  // `turned`: they face each other now, and leave past the other's side

private:
    enum class Depth { low, high };
    void show(const ClipArt&, Depth);

    std::vector<Clip*> pair;
};
