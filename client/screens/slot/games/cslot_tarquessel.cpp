// A slot with nine cells. If all of them show the same symbol, a dragon flies in and the win is shown as an award. The
// host Tarquessel leads the player through the dark to the free games.
#include "records/slots/games/cslot_tarquessel.h"

#include "client/assets.h"
#include "client/screens/slot/CellSlot.h"
#include "client/widget/slot/AwardSign.h"
#include "engine/display/Stage.h"

#include <algorithm>

namespace tarquessel = slots::tarquessel;

class cslot_tarquesselScreen : public CellSlot {
public:
    explicit cslot_tarquesselScreen(const slots::SlotSpec& spec) : CellSlot(spec, tarquessel::tally) {}

private:
    static constexpr double darkens = 1, brightens = 0.5, afterAward = 0.5;  // seconds

    void furnish() override {
        veil = &make<Quad>(Stage::size.width, Stage::size.height, 0x000000);
        veil->alpha(0);
        veil->touchable(false);
        freeGames->leadIn = [this](Done done) { enterHost(std::move(done)); };
        freeGames->beforeOver = [this](Done over) { changeInTheDark(std::move(over), [] {}); };
        addMusic("cslot_tarquessel_bgm");
    }

    // A single win of all cells is an award. If it comes with free games, it is an ordinary win.
    bool decodeOwn(const Json&, slots::DrawResult& result) override {
        const bool all = result.wins.size() == 1 && result.wins.front().cells.size() == cells().size() &&
                         slots::hasSymbol(spec, result.wins.front().symbol);
        result.bonus = all && result.freeSpins == 0 ? slots::allSameBonus : "";
        return true;
    }

    // An item prize hides all other wins.
    void showAwards(Done done) override {
        if (round.shown->award.kind == slots::Award::item) {
            round.draw.wins.clear();
            round.draw.bonus = {};
            round.bonusOwed = false;
        }
        CellSlot::showAwards(std::move(done));
    }

    // ---- the award. Its amount is that of the won line, which is shown already.

    void playBonus(Done done) override {
        const std::string& symbol = round.shown->wins.front().symbol;
        const tarquessel::Cheer& cheer = *std::ranges::find_if(
            tarquessel::cheers, [&](const auto& each) { return each.symbol == symbol || each.symbol.empty(); });
        playfield().lines.clear(inFree());
        playEffect(cheer.alert);
        after(5, [this, &cheer, symbol, done = std::move(done)] {
            playEffect(tarquessel::dragonSound);
            const auto [width, height] = tarquessel::dragon.size;
            const Area middle{(Stage::size.width - width) / 2, (Stage::size.height - height) / 2, width, height};
            putOnce(*this, tarquessel::dragon, middle, round.clock, [this, &cheer, symbol, done] {
                assets.soundManager.stopAllSfx();
                playEffect(cheer.voice);
                make<AwardSign>(playfield(), *freeGames, tarquessel::award, symbol, round.shown->amount).pay(done);
            });
        });
    }

    bool endsAuto(slots::Event over) const override { return over != slots::Event::bonusOver; }

    void payBonus(Done done) override { inFree() ? after(afterAward, std::move(done)) : done(); }

    // ---- free games

    void enterHost(Done done) {
        assets.soundManager.stopAllSfx();
        const auto [width, height] = tarquessel::host.size;
        const double left = (Stage::size.width - width) / 2, top = (Stage::size.height - height) / 2;
        Clip& host = put(*this, tarquessel::host, {left + 120, top, width, height}, scope().clock());
        host.loops(false);
        host.scope().clock().tween(host, 0.7, {{Property::x, left}});
        host.complete.connect(host.scope(), [this, &host, top, done = std::move(done)] {
            host.scope().clock().tween(host, 1.5, {{Property::y, top - Stage::size.height}});
            const auto change = [this, &host] {
                freeGames->showScenery(true);
                host.dispose();
            };
            changeInTheDark(change, done);
        });
    }

    void changeInTheDark(Done change, Done bright) {
        veil->raise();
        header->raise();
        veil->scope().clock().tween(*veil, darkens, {{Property::alpha, 1}}, {.done = [this, change, bright] {
            change();
            veil->scope().clock().tween(*veil, brightens, {{Property::alpha, 0}}, {.done = bright});
        }});
    }

    Quad* veil = nullptr;
};

extern const SlotMaker cslot_tarquessel = slotOf<cslot_tarquesselScreen>;
