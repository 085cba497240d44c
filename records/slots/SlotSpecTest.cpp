/*
 * Walks through the records that `all` returns and checks what the compiler can't: that numbers in
 * a record agree with each other and with the pictures placed by them. Lines, meters and pay
 * tables are compared with the grid and the stage, and the list from `assetsOf` with the buttons a
 * record uses. Failures inside the loops name the game, line, meter or asset at fault, so that one
 * run can report several records.
 */
#include "records/slots/SlotSpec.h"

#include <gtest/gtest.h>

#include <set>

#include "records/slots/celebration.h"
#include "records/slots/payLines.h"
#include "records/slots/payTable.h"

namespace slots {
namespace {

// The set drops equal lines, so the table needs 50 different ones. Whoever adds a line must raise
// this number.
TEST(SlotSpecs, HaveNoUsualPayLineTwice) { EXPECT_EQ(std::set(std::begin(payLines), std::end(payLines)).size(), 50u); }

TEST(SlotSpecs, HaveLinesThatFitTheGridAndTheirPictures) {
    for (const auto* spec : all()) {
        // Begins anew for each record, so two games may share a line, but one game may not have it
        // twice.
        std::set<std::vector<Cell>> seen;
        for (int line = 1; line <= spec->lines.count; ++line) {
            SCOPED_TRACE(std::string(spec->id) + " line " + std::to_string(line));
            const auto way = lineCellsOf(*spec, line);
            EXPECT_TRUE(seen.insert(way).second);
            EXPECT_EQ(std::ssize(way), spec->grid.columns);
            EXPECT_LE(std::ranges::max(way, {}, &Cell::row).row, spec->grid.rows);
            if (spec->lines.picture.empty()) continue;

            // `rowAt` turns a height on the stage into a row, counted from 1. With reels at 161
            // and a pitch of 132, a picture at 290 gives (290 + 4 - 161) / 132, which is cut to 1,
            // and so row 2. One at 280 gives row 1.
            const auto   place = linePlace(*spec, line);
            // The visible part of a line's picture begins at most a line's thickness below the picture's top.
            const auto   rowAt = [&](double below) { return static_cast<int>((place.y + below - spec->reel.at.y) / spec->reel.pitch.y) + 1; };
            if (!spec->lines.y.empty()) {
                // In some games all pictures begin in the top row.
                const bool fromTheTop = std::ranges::max(spec->lines.y) < spec->reel.at.y + spec->reel.pitch.y;
                // If even the lowest picture begins within the first row, row 1 is expected for
                // each line, whatever cells it crosses. Otherwise the picture has to begin in the
                // highest row that the line reaches.
                const int  highest = fromTheTop ? 1 : std::ranges::min(way, {}, &Cell::row).row;
                // Two depths are tried because line thickness differs. One hit is enough.
                EXPECT_TRUE(rowAt(4) == highest || rowAt(8) == highest) << rowAt(4);
            }
            EXPECT_GE(place.x, spec->lines.left);
            EXPECT_LE(place.x + place.width, spec->lines.right);
            // `boxes` has to be a reference: its address gives the list's index for `boxTop`,
            // which a copy couldn't. A line that is in none of the lists has no box to check.
            for (const auto& boxes : spec->lines.boxes) {
                const auto box = std::ranges::find(boxes, line);
                if (box == boxes.end()) continue;
                const double top = spec->lines.boxTop(static_cast<std::size_t>(&boxes - spec->lines.boxes.data()), box - boxes.begin());
                // The picture must reach below the middle of its box.
                EXPECT_GT(place.y + place.height, top + spec->lines.boxSize.height / 2) << "it ends above its box";
            }
        }
    }
}

TEST(SlotSpecs, KeepTheirMetersInSight) {
    // A meter's name begins `nameAbove` higher than its amount's area. Digits reach `inkOfSize` of their size from
    // their middle.
    constexpr double header = 70, nameAbove = 20, inkOfSize = 0.37;
    for (const auto* spec : all()) {
        for (const Meter& meter : spec->meters) {
            SCOPED_TRACE(std::string(spec->id) + " " + std::string(meter.amount()));
            // A name counts as above the amount only if the plate has a picture and begins more
            // than 20 higher. An amount at 98 then passes, as 98 - 20 = 78 is below the header's
            // 70, but one at 85 doesn't.
            const bool namedAbove = !meter.plate.key.empty() && meter.at.y - meter.plateAt.y > nameAbove;
            EXPECT_TRUE(!namedAbove || meter.at.y - nameAbove >= header) << "the header hides its name";

            const FreeCounterSpec& counter = spec->free.counter;
            if (meter.role != Role::grand || counter.retreatsTo.y == 0) continue;
            // With an area at 98, 45 high, and digits of size 35, the figures end at 98 + 22.5 +
            // 12.95 = 133.45.
            const double figuresEnd = meter.at.y + meter.at.height / 2 + inkOfSize * meter.fontSize;
            // The counter's digits are taken at half their size here, so a number of 40 points
            // reaches 7.4 above `retreatsTo.y`.
            EXPECT_GT(counter.retreatsTo.y - inkOfSize * counter.games.number.size.points / 2, figuresEnd) << "the counter covers it";
        }
    }
}

TEST(SlotSpecs, PayMoreForMoreAndForDearerSymbols) {
    for (const auto* spec : all()) {
        for (int count = 3; count <= std::min(5, spec->grid.columns); ++count) {
            // `dearer` starts with the wild's pay and then follows the symbols, so a record must
            // list them from dearest to cheapest. Equal pays are allowed between neighbours, but
            // not between a count and the next smaller one.
            int dearer = pays(*spec, wild, count);
            for (const auto& symbol : spec->symbols) {
                if (liesAnywhere(*spec, symbol.code) || symbol.code == wild) continue;
                const int paid = pays(*spec, symbol.code, count);
                EXPECT_GT(paid, pays(*spec, symbol.code, count - 1)) << spec->id << symbol.code;
                EXPECT_LE(paid, dearer) << spec->id << symbol.code;
                dearer = paid;
            }
        }
    }
}

TEST(SlotSpecs, NameTheJackpotThatIsWon) {
    struct Case { const char* name; int award; Name title; };
    const Case cases[] = {{"a usual one", 2, "jackpot_major"},
                          {"the highest has three awards", 12, "jackpot_grand"},
                          {"this game shows no such meter", 3, "jackpot_title"},
                          {"the server may have more of them", 30, "jackpot_title"}};
    // Award 3 belongs to the mini jackpot, which `paysJackpot` must turn down for this game, while
    // 30 is in no jackpot's list. Both ways have to end at the usual title.
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        EXPECT_EQ(celebrationOf(*find("slot_velmoriad"), c.award).title.picture.key, c.title);
    }
}

// The pack builder draws only the assets in this list, so the list must contain everything that the screen needs.
TEST(SlotSpecs, NameEveryAssetOnceWithItsSize) {
    for (const auto* spec : all()) {
        std::set<std::pair<int, std::string>> seen;
        for (const auto& asset : assetsOf(*spec)) {
            SCOPED_TRACE(asset.key);
            // One key may appear again as another kind, for example as a picture and a sound, but
            // not twice as the same kind.
            EXPECT_TRUE(seen.insert({asset.kind, asset.key}).second);
            EXPECT_EQ(asset.key.find('#'), std::string::npos);
            const bool drawn = asset.kind == Asset::picture || asset.kind == Asset::clip;
            // The comparison works both ways: pictures and clips need a size, and other kinds,
            // such as fonts, must not have one.
            EXPECT_EQ(drawn, asset.size.width > 0 && asset.size.height > 0);
        }
        EXPECT_TRUE(seen.contains({Asset::picture, spec->stopButton.pressed()}));
        // The total's pressed button belongs in the list only if the total has a frame and no time
        // after which it goes by itself. With the 2 seconds of `bottomBarSlot` it must be absent.
        EXPECT_EQ(seen.contains({Asset::picture, spec->total.button.pressed()}), !spec->total.frame.key.empty() && spec->total.seconds == 0);
    }
}

}  // namespace
}  // namespace slots
