/*
 * Checks the table records without drawing them: where touches land, whether the ids of the areas
 * are complete and unique, and which colour each pocket has. The test of the ids runs over every
 * record and expects each stage to be a wheel; the others look at `roulette_36` alone.
 */
#include "client/parameters/tables/TableSpec.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <set>

namespace tables {
namespace {

// The id of the area that takes a touch; the later one lies on top.
std::string touched(const TableSpec& spec, double x, double y) {
    // The search goes on after a hit, so a later row overwrites an earlier one. Left and top edges
    // belong to an area, right and bottom edges don't.
    std::string found;
    for (const auto& row : spec.areas) {
        for (std::size_t i = 0; i < row.ids.size(); ++i) {
            const double left = row.box.x + row.pitch * static_cast<double>(i);
            if (x >= left && x < left + row.box.width && y >= row.box.y && y < row.box.y + row.box.height) {
                found = row.ids[i];
            }
        }
    }
    return found;
}

TEST(Tables, TakeTouchesWhereTheClothShowsTheBet) {
    const struct {
        double      x, y;
        const char* id;
    } cases[] = {
        {130, 200, "single_3"},  {850, 390, "single_34"}, {60, 300, "single_0"},   {165, 200, "split_h_3"},
        {100, 200, "split_h_03"}, {95, 200, "single_0"},  {165, 235, "corner_2"},  {100, 240, "basket_2"},
        {130, 340, "split_v_1"}, {130, 430, "street_1"},  {165, 430, "line_1"},    {130, 440, "dozen_1"},
        {900, 200, "column_3"},  {400, 500, "red"},       {800, 500, "high"},      {500, 100, ""},
    };
    // At (95, 200) both "split_h_03" (86 to 116) and "single_0" (19 to 97) are hit, and the later
    // "single_0" wins; at (100, 200) only the split is left.
    for (const auto& c : cases) EXPECT_EQ(touched(*find("roulette_36"), c.x, c.y), c.id) << c.x << ", " << c.y;
}

TEST(Tables, HaveAnAreaForEveryPocketAndNoneTwice) {
    // 37 numbers, 60 splits, 22 corners, 2 baskets, 12 lines, 12 streets, 3 dozens, 3 columns and
    // 6 even chances.
    EXPECT_EQ(areasOf(*find("roulette_36")).size(), 157u);
    for (const auto* spec : all()) {
        const auto                  areas = areasOf(*spec);
        const std::set<std::string> different(areas.begin(), areas.end());
        EXPECT_EQ(areas.size(), different.size()) << spec->id;
        for (const int pocket : std::get<WheelSpec>(spec->stage).pockets) {
            EXPECT_TRUE(different.contains("single_" + std::to_string(pocket))) << spec->id;
        }
    }
}

TEST(Tables, ColourTheirPocketsInTurn) {
    const auto&         wheel = std::get<WheelSpec>(find("roulette_36")->stage);
    // Written out because odd and even don't decide the colour: 18 and 19 are both red, 10 and 11
    // both black.
    const std::set<int> red = {1, 3, 5, 7, 9, 12, 14, 16, 18, 19, 21, 23, 25, 27, 30, 32, 34, 36};
    for (int number = 0; number <= 36; ++number) {
        const auto expected = number == 0 ? Colour::green : red.contains(number) ? Colour::red : Colour::black;
        EXPECT_EQ(colourOf(wheel, number), expected) << number;
    }
}

}  // namespace
}  // namespace tables
