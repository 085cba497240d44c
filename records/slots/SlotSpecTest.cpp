#include "records/slots/SlotSpec.h"

#include <gtest/gtest.h>

#include <set>

#include "records/slots/payLines.h"
#include "records/slots/payTable.h"

namespace slots {
namespace {

TEST(SlotSpecs, HaveLinesThatDifferAndTopEdgesInTheirHighestRow) {
    std::set<PayLine> seen;
    for (const auto& line : payLines) EXPECT_TRUE(seen.insert(line).second);
    for (const auto* spec : all()) {
        SCOPED_TRACE(spec->id);
        for (int line = 1; line <= spec->lines.count; ++line) {
            SCOPED_TRACE(line);
            const auto   place = linePlace(*spec, line);
            const double row = (place.y - spec->reel.at.y) / spec->reel.pitch.y;
            EXPECT_EQ(static_cast<int>(row) + 1, std::ranges::min(payLines[line - 1]));
            EXPECT_GE(place.x, spec->lines.left);
            EXPECT_LE(place.x + place.width, spec->lines.right);
            EXPECT_LE(place.y + place.height, spec->reel.at.y + 3 * spec->reel.pitch.y);
        }
    }
}

TEST(SlotSpecs, PayMoreForMoreAndForDearerSymbols) {
    for (const auto* spec : all()) {
        for (const int count : {3, 4, 5}) {
            int dearer = pays(*spec, wild, count);
            for (const auto& symbol : spec->symbols) {
                if (symbol.code == scatter || symbol.code == wild) continue;
                const int paid = pays(*spec, symbol.code, count);
                EXPECT_GT(paid, pays(*spec, symbol.code, count - 1)) << spec->id << symbol.code;
                EXPECT_LE(paid, dearer) << spec->id << symbol.code;
                dearer = paid;
            }
        }
    }
}

// The pack builder draws what this lists, and the screen may ask for nothing else.
TEST(SlotSpecs, NameEveryAssetOnceWithItsSize) {
    for (const auto* spec : all()) {
        std::set<std::pair<int, std::string>> seen;
        for (const auto& asset : assetsOf(*spec)) {
            SCOPED_TRACE(asset.key);
            EXPECT_TRUE(seen.insert({asset.kind, asset.key}).second);
            EXPECT_EQ(asset.key.find('#'), std::string::npos);
            const bool drawn = asset.kind == Asset::picture || asset.kind == Asset::clip;
            EXPECT_EQ(drawn, asset.size.width > 0 && asset.size.height > 0);
        }
        EXPECT_TRUE(seen.contains({Asset::picture, std::string(spec->stop.key) + "_down"}));
        EXPECT_TRUE(seen.contains({Asset::picture, "btn_continue_down"}));
    }
}

}  // namespace
}  // namespace slots
