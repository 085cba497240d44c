#include "media/parts/Macaws.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_jorrelin/Symbols.h"

namespace art::slot_jorrelin {

void macaw(Figure& figure, double phase) {
    Sculpture sculpture;
    sculpture.mass(finish::wood, 2).limb({16, 118, 0}, 6, {132, 114, -4}, 5, 0xa06838);
    art::macaw(sculpture, Joint({72, 66, 0}, {.tilt = .04 * swing(phase)}), 1,
               {.coat = 0x2080ff, .breast = 0xffc020, .near = 0x38c8ff, .middle = 0x2080ff, .far = 0x5038d8, .lift = .12 + .4 * pulse(phase, 2), .call = .2 + .5 * pulse(phase, 3), .closed = moment(phase, .5, .2)});
    sculpture.put(figure);
    figure.outline({0x081030, .95});
}

}  // namespace art::slot_jorrelin
