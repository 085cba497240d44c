// The lobby's jackpot. It starts a little below the server's amount, and climbs without end while it is shown.
#pragma once

#include "client/widget/lobby/RunningMeter.h"
#include "engine/motion/Timer.h"
#include "engine/text/Text.h"
#include "records/Money.h"
#include "records/skins/TabbedSkin.h"

#include <optional>

class JackPotPane : public Node {
public:
    explicit JackPotPane(const JackpotSign&);

    void update(std::optional<Money>);  // without an amount nothing changes

private:
    void tick();

    const JackpotSign& skin;
    std::optional<RestartingMeter> jackpot;              // none: the sign shows no digits
    Text *txtJackpot = nullptr, *txtJackpot2 = nullptr;  // the second shows the last two digits, which are smaller
    Timer tickTimer;
};
