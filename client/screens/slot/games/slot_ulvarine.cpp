/*
 * Gives a free games slot flashing side lights, its own button sounds and a stage where prizes are
 * picked. The lights and sounds are set up once, when the screen is furnished. For each draw,
 * decodeOwn() turns the two lists of prizes into PenaltyPicks and stores them in the result.
 * playBonus() reads them back as that same type, so both must change together.
 */
#include "records/slots/games/slot_ulvarine.h"

#include "client/assets.h"
#include "client/screens/slot/FreeGamesBonusSlot.h"
#include "client/screens/slot/screenOf.h"
#include "client/widget/slot/games/slot_ulvarine_bonusGame.h"

class slot_ulvarineScreen : public FreeGamesBonusSlot {
public:
    using FreeGamesBonusSlot::FreeGamesBonusSlot;

private:
    void furnish() override {
        addLights();
        ControlBar& bar = playfield().bar;
        for (const slots::Role role : {slots::Role::betMinus, slots::Role::betPlus, slots::Role::automatic})
            bar.button(role).tapped.connect(scope(), [] { playEffect(slots::ulvarine::buttonSound); });
        bar.button(slots::Role::spin).tapped.connect(scope(), clickSound);
    }

    // The pairs of lights at both sides flash in turn.
    void addLights() {
        const Art& art = slots::ulvarine::light;
        Node& lights = add(std::make_unique<Node>(), &playfield().frames);
        // The lights are only decoration and must not catch touches.
        lights.touchable(false);
        for (const auto [x, y] : {Spot{174, 35}, {190, 66}, {650, 35}, {631, 66}}) {
            Clip& light = put(lights, ClipArt{art.key, Media::Game, 2}, {x, y, double(art.width), double(art.height)},
                              scope().clock());
            light.alpha(0.5);
            // The comparison gives frame 0 on the left and frame 1 on the right. With two frames
            // and one clock, the sides stay opposite.
            light.frame(x > playArea.width / 2);
        }
    }

    // If a list of prizes doesn't begin with a number, the number that the draw has won takes its place.
    bool decodeOwn(const Json& entry, slots::DrawResult& result) override {
        const auto listed = [&](const char* name, Money won) {
            auto prizes = slots::decodePrizes(field(field(entry, "bonusdata", "display_pick"), name));
            // The whole list is replaced, not just its first entry: with 10 free spins won, a list
            // of 0 and 5 becomes a single 10.
            if (prizes.empty() || prizes.front().value == 0) prizes = {{"", won}};
            return Picks{std::move(prizes), 1};
        };
        result.own = PenaltyPicks{listed("freespin", result.freeSpins), listed("multiplier", result.multiplier)};
        return true;
    }

    void playBonus(Done done) override {
        slot_ulvarine_bonusGame(playfield(), round.shown->own.as<PenaltyPicks>(), std::move(done));
    }
};

extern const SlotMaker slot_ulvarine = slotOf<slot_ulvarineScreen>;
