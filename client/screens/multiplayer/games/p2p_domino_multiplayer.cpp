/*
 * Runs a betting table for hands of up to four tiles, with a blinking cat, a dealer's marker and a
 * dialog for a player whose time ran out. Each event is read and then drawn by `show`, which puts
 * the pot, tiles and bets anew, while the marker, the button and the eyes are kept and only
 * changed. The blinking runs beside this on a scope of its own: `blink` plays the clip, and the
 * clip's end calls `blinked`. Places around the table are looked up through `seats.placeOf`, not
 * by the seat's number.
 */
#include "client/screens/multiplayer/BettingTable.h"
#include "client/widget/multiplayer/examples.h"
#include "engine/motion/Random.h"
#include "records/Dominoes.h"
#include "rules/domino/hands.h"

namespace multiplayer {

class p2p_domino_Game : public BettingTable {
public:
    explicit p2p_domino_Game(const MultiplayerSpec& spec)
        : BettingTable(spec),
          eyes(put(beneath, ClipArt{"eye/", Media::Game, 6}, {416, 57, 104, 38}, scope().clock())),
          marker(putCentred(kept, "player/banker", {44, 44}, markerRest)),
          addButton(putRoundPair("button/add/1", "button/add/2", {892, 572})),
          restDialog(scene.make<Node>()) {
        barMiddle = {480, 604};
        marker.visible(false);
        addButton.visible(false);
        // The clip must end after each pass, because its end is what calls `blinked`.
        eyes.loops(false);
        eyes.pause();
        eyes.complete.connect(scope(), [this] { blinked(); });
        blinkEvery();
    }

private:
    static constexpr Spot markerRest{468, 160}, potAt{468, 196}, ownTilesAt{468, 506};
    // One for each seat, in the order of the seats.
    static constexpr Spot dealerMarksAt[] = {{653, 154}, {811, 332}, {618, 540}, {317, 540}, {120, 332}, {276, 154}};
    static constexpr Spot tilesAt[] = {{606, 212}, {700, 300}, {690, 422}, {246, 422}, {250, 300}, {330, 212}};
    static constexpr Spot betsAt[] = {{748, 190}, {728, 250}, {690, 372}, {246, 372}, {228, 250}, {186, 190}};

    PictureButton& putRoundPair(std::string_view up, std::string_view down, Spot at) {
        PictureButton& button = put(kept, TouchPictures{.up = {up, Media::Game}, .down = down, .at = at});
        button.tapped.connect(scope(), [this] {
            playSound("p2p_domino_button");
            showBuy();
        });
        return button;
    }

    int firstSeat() const override { return 1; }  // seat 1 keeps its place, wherever the player sits

    // ---- the cat

    void blinkEvery() {
        // Renewing the scope drops the timer that was waiting, so two series of blinks cannot
        // overlap. The wait is drawn from 1.5 to 2.499 seconds: a draw of 400 gives 1.9.
        blinkScope.renew();
        blinkScope.clock().after(
            1.5 + randomBelow(1000) / 1000., [this] { blink(); }, 0);
    }

    void blink() {
        eyes.frame(0);
        eyes.play();
    }

    void blinked() {
        eyes.pause();
        eyes.frame(0);
        // The draws 0, 1 and 2 lead to a quick second blink, about three times in ten. That blink
        // ends here as well, so a third may follow. With the other draws the timer in `blinkScope`
        // is left as it is.
        if (randomBelow(10) >= 3) return;
        blinkScope.renew();
        blinkScope.clock().after(0.2, [this] { blink(), blinkEvery(); });
    }

    // ---- the match
    bool timeup = false;  // the player has folded because his time was up

    void read(const Fields& match, const Fields& legal, const Fields& event) override {
        BettingTable::read(match, legal, event);
        event["user"]("timeup", timeup);
    }

    void show(const Event& event) override {
        const bool dealt = event == news::begin || event == news::cards;
        // Seat 0 stands for a client without a seat, which has nothing to buy in for.
        addButton.visible(mySeatIndex() > 0 && table().offer && !mustBuy());
        moveMarker(event);
        putPot(pot, potAt);
        for (const auto& [seatindex, bettor] : bettors) {
            Node& tiles = putTiles(bettor, seatindex);
            // The hands are dealt one after another: the hand at place 3 sets off after 0.3
            // seconds.
            if (dealt) flyIn(tiles, markerRest, 0.1 * double(seats.placeOf(seatindex)));
            // The player's own bet is put at every drawing, but another player's bet only until
            // his cards are known.
            if (seatindex == mySeatIndex() || bettor.cards.empty()) putBet(bettor, betsAt[seats.placeOf(seatindex)]);
        }
        // Undoes the hiding in `showSettlement`, which would otherwise last into the next hand.
        eyes.visible(true);
        if (dealt) playSound(sfx::deal);
        if (event == news::bet) throwChip(event.seat);
        if (event == news::fold && event.seat == mySeatIndex() && timeup) showRestWindow();
    }

    // If the player wins, a picture shows the cat handing him the pot. This picture has eyes of its own, so the
    // blinking eyes are hidden.
    void showSettlement() override {
        // Set before the call below, so that it already holds when the result is put.
        ownIncomeAt = {468, 332};  // below the chips
        BettingTable::showSettlement();
        eyes.visible(entryOf(table().incomes, mySeatIndex()) <= 0);
    }

    void putOnEmptyTable(Node& into) override {
        putFan(into, {"1_1", "2_2", "3_3", "4_4", "6_6"}, {62, 115}, {centre().x, 420});
    }

    double putGuide(Node& panel, const Area& room) override {
        std::vector<Example> hands;
        for (const Names& names :
             {Names{"4_5", "5_5", "1_3", "0_1"}, {"1_5", "2_4", "3_3", "0_6"}, {"1_1", "3_3", "4_4", "6_6"}}) {
            rules::domino::Tiles tiles;
            // The result is used unchecked, so every name in the list above must be that of a real
            // tile.
            for (const std::string& name : names) tiles.push_back(*rules::domino::tileNamed(name));
            hands.push_back({worthOf(tiles), names});
        }
        return putExamples(panel, room, hands, {.size = {36, 67}, .pitch = 38});
    }

    void moveMarker(const Event& event) {
        const Spot seat = dealer > 0 && table().running ? dealerMarksAt[seats.placeOf(dealer)] : markerRest;
        const auto glide = [this](Spot to, double delay) {
            scope().clock().tween(marker, 0.4, {{Property::x, to.x}, {Property::y, to.y}}, {.delay = delay});
        };
        marker.visible(dealer > 0 || !table().running);  // a hand may have no dealer
        // A client that has just arrived sees the marker in place without a glide. A new hand
        // starts it from its rest, and at the end it waits for `secondsBeforeBuy` before it goes
        // back.
        if (event == news::welcome) marker.at(seat.x, seat.y);
        if (event == news::begin) marker.at(markerRest.x, markerRest.y), glide(seat, 0);
        if (event == news::over) glide(markerRest, secondsBeforeBuy);
    }

    // Puts a player's tiles. The tiles of this client's player are large, and have his face and name above them, since
    // his seat may be anywhere. Four open tiles form two pairs, and the text above them says what the pairs are worth.
    Node& putTiles(const Bettor& bettor, int seatindex) {
        const bool own = seatindex == mySeatIndex();
        const double scale = own ? 1 : 0.56, pitch = (cardback.width + 2) * scale;
        const Spot at = own ? ownTilesAt : tilesAt[seats.placeOf(seatindex)];
        Names names = bettor.cards;
        // Gathered before `names` is filled up with backs, so it holds just the tiles whose faces
        // are known.
        rules::domino::Tiles open;
        for (const std::string& name : names)
            if (const auto tile = rules::domino::tileNamed(name)) open.push_back(*tile);
        // With two known tiles and a count of four, two backs are added. The count must not be
        // negative, since it is turned into an unsigned size.
        names.resize(std::size_t(bettor.count), std::string(cardback.key));

        auto& row = middle.make<Node>();
        row.at(at.x, at.y);
        // Centres the row on its node: four tiles lie at -1.5, -0.5, 0.5 and 1.5 times the pitch.
        // `std::exchange` hands out the current x and moves on to the next.
        for (double x = -pitch * (double(names.size()) - 1) / 2; const std::string& name : names)
            putCentred(row, name, {cardback.width * scale, cardback.height * scale}, {std::exchange(x, x + pitch), 0});
        if (bettor.folded) row.tone({.brightness = -0.2f});
        std::string words = own ? entryOf(table().seats, seatindex).name : "";
        if (open.size() == 4) words += (own ? "   " : "") + worthOf(open);
        // The seat may be gone from the table while its tiles are still shown, and `at` needs an
        // entry.
        if (own && table().seats.contains(seatindex))
            putCentred(row, numbered(face.key, facesAt(table()).at(seatindex)), {52, 52},
                       {-pitch * double(names.size()) / 2 + 14, -cardback.height / 2. - 20});
        if (!words.empty()) putTag(row, words, {0, -cardback.height * scale / 2 - 12}, 0x9affc8);
        return row;
    }

    // Expects exactly four tiles. Sets worth 9 and 4 without a bonus give "9 : 4", and a bonus
    // gives its translated name instead.
    static std::string worthOf(const rules::domino::Tiles& four) {
        const auto bonus = rules::domino::bonusOf(four);
        const auto [higher, lower] = rules::domino::setsOf(four);
        return bonus == rules::domino::Bonus::normal ? std::to_string(higher) + " : " + std::to_string(lower)
                                                     : translate(nameOf(bonus));
    }

    void throwChip(int seatindex) {
        playSound("p2p_domino_bet");
        // The chip is put where it ends, just below the pot, and `flyIn` lets it come from the
        // bettor's seat.
        flyIn(putCentred(middle, "chip", {34, 34}, {potAt.x, potAt.y + 38}), seats.middleOf(seatindex));
    }

    void showWaiting() override {
        // The notice about waiting for a match is meant for seated players, so a client without a
        // seat gets the plain one.
        if (mySeatIndex() == 0) return PlainTable::showWaiting();
        if (table().running) return;
        putOnEmptyTable(middle);
        putCentred(middle, "notice/wait_match_start_notice", {440, 56}, centre());
    }

    void offerReturn() override {
        // The dialog of `showRestWindow` has this button, too, so only one of the two is shown.
        if (restDialog.children().empty()) BettingTable::offerReturn();
    }

    void showRestWindow() {
        restDialog.clear();
        Node& panel = putDialog(restDialog, spec.extent(), {560, 180}, translate("timeup"));
        putButton(panel, Hue::stop, translate("leave"), {50, 84, 220, 62}, [this] { leave(); });
        // The dialog is emptied first, because `offerReturn` stays silent as long as it has
        // children.
        putButton(panel, Hue::go, translate("imback"), {290, 84, 220, 62}, [this] {
            restDialog.clear();
            send(ask::ready);
        });
    }

    Clip& eyes;
    Node &marker, &addButton, &restDialog;
    // Built before the constructor's body runs, which already needs it for `blinkEvery`.
    Scope blinkScope{scope()};
};

extern const TableMaker p2p_domino_multiplayer = tableOf<p2p_domino_Game>;

}  // namespace multiplayer
