#include "client/widget/slot/RunningLight.h"

#include "client/global.h"
#include "client/testing/SlotForTest.h"

namespace {

class RunningLightTest : public SlotForTest {
protected:
    Money shown() {
        auto* light = firstIn<RunningLight>(*screen);
        return light ? Money(std::stod(textsIn(*light).back()) * 100 + 0.5) : 0;
    }
};

TEST_F(RunningLightTest, AddsUpItsRunsAndAlwaysEnds) {
    const auto run = [](const Json& position, Money won) { return Json{{"position", position}, {"totalwin", won}}; };
    const struct {
        const char* name;
        Json results;
        std::vector<Money> sums;
        double seconds;  // until the player can bet again, at most
    } cases[] = {
        {"three runs", {run(0, 300), run(5, 100), run(0, 300)}, {300, 400, 700}, 60},
        {"a place that the ring hasn't got", {run(400, 700)}, {700}, 40},
        {"the runs add up to another amount than is paid: the paid one is shown", {run(1, 5)}, {700}, 40},
        {"no run", Json::array(), {}, 30},
        {"none was sent", nullptr, {}, 30},
    };
    for (const auto& [game, around] : {std::pair{"slot_brennark", 0.}, {"slot_quillomar2", 30.}})
        for (const auto& c : cases) {
            SCOPED_TRACE(std::string(game) + ": " + c.name);
            open(game);
            const Json bonus{{"bonus", "runlight"}, {"bonusamt", 700}, {"bonusdata", {{"results", c.results}}}};
            play(draw(balance + 900, with(spin(200), bonus)));
            for (const Money sum : c.sums) EXPECT_TRUE(until([&] { return shown() == sum; }, 30)) << sum;
            EXPECT_LT(playToIdle(), c.seconds + around);
            EXPECT_EQ(firstIn<RunningLight>(*screen), nullptr);
            EXPECT_EQ(header->getCredit(), balance + 900);
        }
}

}  // namespace
