#include <gtest/gtest.h>

#include <cstdlib>
#include <thread>

#include "media/slots/SlotLook.h"
#include "records/slots/SlotSpec.h"

namespace art {

namespace {

Layer drawn(const SymbolArt& symbol, double phase) {
    const Layer cell({0, 0, symbolWidth, symbolHeight}, .5);
    drawnSymbol(cell, symbol, phase).put(cell);
    return cell;
}

// The greatest difference of any colour in any pixel.
int difference(const Layer& a, const Layer& b) {
    int most = 0;
    for (int y = 0; y < a.rows(); y++)
        for (int x = 0; x < a.columns(); x++)
            for (int shift = 0; shift < 32; shift += 8)
                most = std::max(most, std::abs(int(a.row(y)[x] >> shift & 255) - int(b.row(y)[x] >> shift & 255)));
    return most;
}

// The client can play a game that has no look, but then the game's symbols are plain cut gems.
TEST(SlotSymbols, AreDrawnForEveryGame) {
    for (const slots::SlotSpec* spec : slots::all()) EXPECT_TRUE(slotLook(spec->id)) << spec->id;
}

// If the look names a symbol differently from the record, the game shows a letter instead.
TEST(SlotSymbols, AreAllOnTheReels) {
    for (const slots::SlotSpec* spec : slots::all()) {
        const SlotLook* look = slotLook(spec->id);
        if (!look) continue;
        for (const Symbol& art : look->symbols)
            EXPECT_TRUE(std::ranges::any_of(spec->symbols, [&](const slots::Symbol& symbol) {
                return symbol.picture == art.texture || symbol.code == art.texture;
            })) << spec->id << " " << art.texture;
    }
}

TEST(SlotSymbols, ComeBackToRestAfterTheyCelebrate) {
    for (const SlotLook& look : slotLooks())
        for (const std::vector<Symbol>& symbols : {look.symbols, look.letters()})
            for (const Symbol& symbol : symbols)
                EXPECT_LE(difference(drawn(symbol.draw, 0), drawn(symbol.draw, 1)), 8)
                    << look.id << " " << symbol.texture;
}

TEST(SlotSymbols, LookTheSameWhoeverElseDraws) {
    const std::vector<Symbol>& symbols = slotLook("slot_velmoriad")->symbols;
    std::vector<Layer> alone;
    for (const Symbol& symbol : symbols) alone.push_back(drawn(symbol.draw, .3));

    std::vector<Layer> together = alone;
    {
        std::vector<std::jthread> painters;
        for (std::size_t i = 0; i < symbols.size(); i++)
            painters.emplace_back([&, i] { together[i] = drawn(symbols[i].draw, .3); });
    }
    for (std::size_t i = 0; i < symbols.size(); i++)
        EXPECT_EQ(difference(alone[i], together[i]), 0) << symbols[i].texture;
}

}  // namespace

}  // namespace art
