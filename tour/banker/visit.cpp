// The games against the banker: each plays its stacked rounds, and all that may happen around them.
#include "tour/Visit.h"
#include "client/global.h"
#include "client/widget/jackpotprizeAnimation.h"
#include "records/Brand.h"
#include "tour/banker/plays.h"

namespace {

class BankerVisit {
public:
    explicit BankerVisit(Visit& visit)
        : visit(visit), world(visit.world), player(world, visit.screen), spec(player.spec), plays(playsOf(spec)) {}

    void run() {
        world.server.play(
            {.action = std::string(spec.init), .edit = [](Json& reply) { reply["game"]["maxbet"] = mostOnBox; }});
        player.enter();
        pages();
        for (const BankerPlay& play : plays) {
            playThrough(play);
            player.press(&play == &plays.back() ? Do::rebet : Do::newGame);
        }
        rebet();
        limit();
        failures();
        prize();
        returnInMidTurn();
    }

private:
    using Do = banker::Do;
    static constexpr Money mostOnBox = 30'000;  // so little that the wallet of any brand can fill a box

    void same(const std::string& seen, const std::string& wanted, const std::string& what) const {
        visit.must(seen == wanted, what + " shows \"" + seen + "\" instead of \"" + wanted + "\"");
    }
    Money staked() const { return player.balance() - player.shown(); }

    void pages() {
        for (int page = 1; page <= spec.guide.pages; ++page) {
            if (page > 1) visit.must(world.tapPicture(spec.guide.next.up.key), "the rules can't be turned");
            visit.shot("rules " + std::to_string(page));
        }
        player.startPlaying();
        visit.shot("open");
        player.press(Do::deal);
        visit.must(player.offers(Do::clear), "it deals without bets");
    }

    // ---- a round

    void picture(const BankerPlay& play, const std::string& moment) {
        if (play.pictured) visit.shot(play.name + " " + moment);
    }

    void deal(const BankerPlay& play) {
        player.await(Do::deal);
        before = player.balance();
        for (const std::string& box : play.boxes) player.place(box);
        player.deal(play.pieces);
        visit.must(!player.mayLeave(), "a round can be left");
    }

    void takeTurns(const BankerPlay& play) {
        Money folded = 0;  // such a stake leaves the table at once
        for (int number = 0; const BankerTurn& turn : play.turns) {
            player.take(turn, [&] {
                visit.must(staked() == 0, play.name + ": the header isn't the server's balance at a turn");
                visit.must(player.onTable() + folded == amountIn(player.totalBets()),
                           play.name + ": the stakes on the boxes aren't those of BETS");
                picture(play, "turn " + std::to_string(++number));
            });
            if (turn.act == Do::fold) folded += 500;
            if (turn.ignored) tellsWhy(play, turn.act);
        }
    }

    void tellsWhy(const BankerPlay& play, Do act) {
        visit.must(world.sees(translateError("lower_set_first")), play.name + ": he isn't told why nothing happens");
        picture(play, "refused");
        visit.must(world.tap("OK") && player.offers(act), play.name + ": the lower set is played first");
        world.run(0.5);
    }

    void judge(const BankerPlay& play) {
        Money most = 0;
        const auto over = [&] {
            const Money win = amountIn(player.win());
            if (win > 0 && most == 0) picture(play, "paid");
            if (win > most)
                visit.must(player.shown() == before - play.staked, play.name + ": it is paid before the count");
            most = std::max(most, win);
            return player.offers(Do::newGame);
        };
        for (const char* moment : {"revealed", "settling"})
            if (!world.runUntil(over, 1.6)) picture(play, moment);
        visit.must(world.runUntil(over, 60), play.name + " doesn't end");
        picture(play, "over");
        same(world.written(most), world.written(play.back), play.name + ": WIN");
        same(player.win(), world.written(0), play.name + ": WIN after the count");
        same(player.totalBets(), world.written(play.staked), play.name + ": BETS");
        same(world.written(player.shown()), world.written(before - play.staked + play.back),
             play.name + ": the header");
        visit.must(staked() == 0 && player.mayLeave(), play.name + " doesn't end on the server's balance, free to go");
        for (const HandSeen& hand : play.hands) {
            const std::string what = play.name + ": box " + hand.box;
            same(player.pieces(hand.box), hand.pieces, what);
            same(player.texts(hand.box), hand.values, what);
            same(player.pictures(hand.box, {"box_win", "box_lose", "box_fold", "bonus_big", "bonus_doubles"}),
                 hand.banners, what);
        }
    }

    void playThrough(const BankerPlay& play) {
        deal(play);
        takeTurns(play);
        judge(play);
        visit.drawnWithin(40);
    }

    // ---- around it

    void rebet() {
        player.await(Do::deal);
        visit.shot("rebet");
        visit.must(staked() == 500 * std::ssize(plays.back().boxes), "REBET doesn't place the last round's first bets");
        player.press(Do::clear);
        visit.must(staked() == 0, "CLEAR leaves bets");
        for (const char* box : {"1", "2", "3", "banker"})
            same(player.pieces(box) + player.texts(box), "", "a cleared box");
    }

    // At their corners, where blank pictures are too.
    void choose(int chip) {
        const tables::TraySpec& tray = banker::chipColumn;
        player.tapAt({spec.chip.x + 0.5, spec.chip.y + 0.5});
        world.run(0.6);
        visit.shot("tray");
        player.tapAt({tray.first.x + 0.5, tray.first.y + 0.5 + chip * tray.step.y});
        world.run(1.5);
    }

    void limit() {
        player.place("2");
        choose(5);
        player.place("2", 3);
        visit.must(staked() == mostOnBox, "a box doesn't fill up to its limit");
        player.press(Do::clear);
        choose(1);
    }

    void refuse(std::string_view action) {
        world.server.play({.action = std::string(action), .status = "error", .error = "invalid_params"});
    }
    void mustBeTold(const std::string& what) {
        visit.must(world.runUntil([&] { return world.sees("OK"); }, 10), what + " isn't told");
        world.run(0.5);
        visit.must(player.mayLeave() && staked() == 0, what + " locks the player in, or falsifies his balance");
        visit.must(world.tap("OK"), what + " can't be put away");
        world.run(0.5);
    }

    void failures() {
        player.place("2");
        refuse(spec.deal);
        player.press(Do::deal);
        mustBeTold("a refused deal");

        BankerPlay play = plays.front();
        const BankerTurn last = play.turns.back();
        play.turns.pop_back();
        deal(play);
        takeTurns(play);
        refuse(controlOf(spec, last.act).action);
        player.press(last.act);
        mustBeTold("a refused turn");
        refuse(spec.draw);
        player.press(last.act);
        mustBeTold("a refused draw");
        judge(play);
        player.press(Do::newGame);
    }

    void prize() {
        world.server.play({.action = std::string(spec.draw), .outcome = "item"});
        playThrough(plays.front());
        auto* item = world.find<jackpotprizeAnimation>();
        visit.must(item != nullptr, "the item isn't shown");
        visit.shot("prize");
        world.stage.tap(*item->children().back());
        world.run(0.1);
        player.press(Do::newGame);
    }

    void returnInMidTurn() {
        deal(plays.front());
        player.await(plays.front().turns.front().act);
        backToLobby();
        world.run(10);
        visit.must(world.screen() == brandOf(global.country).lobbyId, "the lobby doesn't come back");
        player.enter();
        player.startPlaying();
        visit.must(staked() == 0 && player.balance() == before - 500, "a round that was left isn't settled as it lay");
    }

    Visit& visit;
    World& world;
    BankerPlayer player;
    const banker::BankerSpec& spec;
    const std::vector<BankerPlay>& plays;
    Money before = 0;  // the round
};

}  // namespace

void visitBanker(Visit& visit) {
    visit.login();
    BankerVisit(visit).run();
}
