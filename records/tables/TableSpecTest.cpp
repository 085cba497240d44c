/*
 * Checks the records of real tables against facts written out by hand: which area takes a touch,
 * which areas exist, and what colour a pocket has. The tests fetch the records through `find` and
 * `all`. A table named here must exist, since the result of `find` is dereferenced at once.
 */
#include "records/tables/TableSpec.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <set>

namespace tables {
namespace {

// The id of the area that takes a touch at this point. Later areas lie on top.
std::string touched(const TableSpec& spec, double x, double y) {
    // The search doesn't stop at the first hit: a later match overwrites an earlier one. The id
    // stays empty if no box contains the point.
    std::string found;
    for (const auto& row : spec.areas) {
        for (std::size_t i = 0; i < row.ids.size(); ++i) {
            const Area box = boxOf(row, i);
            // The left and top edges belong to the box, the right and bottom ones don't, so a
            // point on the border of two adjoining boxes hits only one.
            if (x >= box.x && x < box.x + box.width && y >= box.y && y < box.y + box.height) {
                found = row.ids[i];
            }
        }
    }
    return found;
}

TEST(Tables, TakeTouchesWhereTheClothShowsTheBet) {
    // In `roulette_36` at y = 200, x = 95 still gives `single_0` and x = 100 already gives
    // `split_h_03`, so even a small shift of a box can fail a case. An empty id means that no area
    // may take the touch.
    const struct {
        const char* table;
        double      x, y;
        const char* id;
    } cases[] = {
        {"roulette_36", 130, 200, "single_3"}, {"roulette_36", 850, 390, "single_34"},
        {"roulette_36", 60, 300, "single_0"}, {"roulette_36", 165, 200, "split_h_3"},
        {"roulette_36", 100, 200, "split_h_03"}, {"roulette_36", 95, 200, "single_0"},
        {"roulette_36", 165, 235, "corner_2"}, {"roulette_36", 100, 240, "basket_2"},
        {"roulette_36", 130, 340, "split_v_1"}, {"roulette_36", 130, 430, "street_1"},
        {"roulette_36", 165, 430, "line_1"}, {"roulette_36", 130, 440, "dozen_1"},
        {"roulette_36", 900, 200, "column_3"}, {"roulette_36", 400, 500, "red"}, {"roulette_36", 800, 500, "high"},
        {"roulette_36", 500, 100, ""}, {"roulette_36b", 130, 161, "single_3"}, {"roulette_36b", 30, 300, ""},
        {"roulette_36b", 165, 228, "corner_2"}, {"roulette_24", 150, 200, "single_3"},
        {"roulette_24", 197, 200, "split_h_3"}, {"roulette_24", 850, 390, "single_22"},
        {"roulette_12", 200, 200, "single_3"}, {"roulette_12", 200, 225, "split_v_2"},
        {"roulette_12", 310, 240, "split_h_2"}, {"roulette_12", 310, 225, "corner_2"},
        {"roulette_12", 130, 390, "line_0"}, {"roulette_12", 200, 400, "line_1"}, {"roulette_12", 400, 500, "black"},
    };
    for (const auto& c : cases) {
        EXPECT_EQ(touched(*find(c.table), c.x, c.y), c.id) << c.table << " at " << c.x << ", " << c.y;
    }
}

TEST(Tables, HaveAnAreaForEveryPocketAndNoneTwice) {
    EXPECT_EQ(areasOf(*find("roulette_36")).size(), 157u);
    EXPECT_EQ(areasOf(*find("roulette_12")).size(), 56u);
    for (const auto* spec : all()) {
        const auto                  areas = areasOf(*spec);
        // A set drops repeated ids, so the sizes agree only if no id occurs twice.
        const std::set<std::string> different(areas.begin(), areas.end());
        EXPECT_EQ(areas.size(), different.size()) << spec->id;
        const auto* wheel = std::get_if<WheelSpec>(&spec->show);
        // For card and dice tables `wheel` is null, and the loop runs over an empty list.
        for (const int pocket : wheel ? wheel->pockets : std::vector<int>{}) {
            EXPECT_TRUE(different.contains("single_" + std::to_string(pocket))) << spec->id;
        }
    }
}

TEST(Tables, ColourTheirPocketsInTurn) {
    const auto&         wheel = std::get<WheelSpec>(find("roulette_36")->show);
    // This list goes by the number, `colourOf` by the place in `pockets`, so a red and a black
    // pocket in swapped order would fail here.
    const std::set<int> red = {1, 3, 5, 7, 9, 12, 14, 16, 18, 19, 21, 23, 25, 27, 30, 32, 34, 36};
    for (int number = 0; number <= 36; ++number) {
        const auto expected = number == 0 ? Colour::green : red.contains(number) ? Colour::red : Colour::black;
        EXPECT_EQ(colourOf(wheel, number), expected) << number;
    }
}

}  // namespace
}  // namespace tables
