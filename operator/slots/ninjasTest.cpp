#include "operator/slots/SlotMachine.h"

#include <gtest/gtest.h>

namespace standin {
namespace {
// Reads the list as the game shows it, with a touch for each entry. Only the three entries after a magic ninja need no
// touch.
TEST(NinjaList, AddsUpToTheAward) {
    Random random(7);
    for (int draws = 0; draws < 200; ++draws) {
        const SlotSpin spin = machineOf("slot_emberlund")->draw({9, 10}, random, "bonus").value().paid;
        const std::vector<std::string> list = spin.own.at("bonusdata").at("display_pick");
        const std::size_t last = spin.own.at("bonusdata").at("number_of_pick");
        SCOPED_TRACE(spin.own.dump());
        ASSERT_EQ(list.size(), 20u);
        EXPECT_EQ(list.at(last - 1), "exit_ninja");
        int games = 1, multiplier = 2;
        for (std::size_t i = 0; i < last - 1; ++i) {
            EXPECT_NE(list[i], "exit_ninja");
            if (list[i].starts_with("freespin_")) games += std::stoi(list[i].substr(9));
            if (list[i].starts_with("betx_")) multiplier += std::stoi(list[i].substr(5));
            for (std::size_t along = 1; list[i] == "magic_ninja" && along <= 3; ++along)
                EXPECT_FALSE(list.at(i + along).ends_with("ninja"));
        }
        EXPECT_EQ(spin.freeGames, games);
        EXPECT_EQ(spin.next.multiplier, multiplier);
    }
}
}  // namespace
}  // namespace standin
