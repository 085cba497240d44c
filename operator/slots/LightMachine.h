// The machine of games in which three or more scatters start a light that runs around a ring of prizes, once for each
// scatter. Other spins may win a fever, see `FeverMachine`.
#pragma once

#include "operator/slots/FeverMachine.h"
#include "records/slots/RunningLightSpec.h"

namespace standin {
class LightMachine : public FeverMachine {
public:
    LightMachine(const slots::SlotSpec& spec, const slots::FeverSpec& fever, const slots::RunningLightSpec& light)
        : FeverMachine(spec, fever), light(light) {}

    std::vector<Name> outcomes() const override;

protected:
    void stop(SlotSpin&, Random&, Name wanted) const override;
    void addFeatures(SlotSpin&, const SlotBet&, Random&, Name wanted) const override;

private:
    const slots::RunningLightSpec& light;
};
}  // namespace standin
