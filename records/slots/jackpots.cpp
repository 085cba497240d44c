/*
 * Decides whether a slot pays a jackpot: it must have cash set and list the meter.
 */
#include "records/slots/jackpots.h"

namespace slots {

bool paysJackpot(const SlotSpec& spec, Role meter) {
    return spec.cash && std::ranges::count(spec.meters, meter, &Meter::role) > 0;
}

}  // namespace slots
