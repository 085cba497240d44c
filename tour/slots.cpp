// The slot games: each plays through all that a draw may bring.
#include "client/global.h"
#include "client/widget/game_header.h"
#include "client/widget/jackpotAnimation.h"
#include "client/widget/jackpotprizeAnimation.h"
#include "client/widget/slot/ControlBar.h"
#include "client/widget/slot/DoubleUpPanel.h"
#include "client/widget/slot/GuidePager.h"
#include "client/widget/slot/TotalWin.h"
#include "engine/ui/Alert.h"
#include "records/slots/SlotSpec.h"
#include "tour/Visit.h"

using slots::Role;

namespace {

// Plays one slot from its guide to the way back to the lobby. The steps between enter() and
// leave() must each end at rest, since the next one taps the controls at once.
class SlotVisit {
public:
    explicit SlotVisit(Visit& visit) : visit(visit), world(visit.world) {}

    // The order matters: doubleUp() needs the win that the spin before it has left open, so each
    // of its two outcomes gets a winning spin of its own. leave() comes last, because bar and
    // header point into the screen that it leaves.
    void play() {
        enter();
        spin("loss", "lose");
        stop();
        refusal();
        spin("win", "win");
        doubleUp("win");
        spin("second win", "win");
        doubleUp("lose");
        automatic();
        if (slots::find(visit.screen)->cash) spin("jackpot", "freegames jackpot");
        spin("free games", "retrigger");
        spin("prize", "win item");
        leave();
    }

private:
    void enter() {
        visit.login();
        visit.enter();
        world.run(1);
        visit.shot("guide");
        tap(*button(*world.find<GuidePager>(), 0));
        bar = world.find<ControlBar>();
        header = world.find<game_header>();
        visit.shot("entry");
        visit.drawnWithin(40);  // with all its lines shown
        tap(bar->button(Role::lineMinus));
        tap(bar->button(Role::linePlus));
        visit.must(header->getCredit() == balance(), "the header shows another balance at first");
    }

    // Spins, takes pictures on the way, confirms whatever must be, and comes back to rest.
    void spin(const std::string& name, std::string_view outcome) {
        draw(outcome);
        world.run(0.6);
        visit.shot(name + " spinning");
        untilIdle(name);
        settled(name);
    }

    // The outcome is set before the tap, because tap() lets 0.1 seconds pass, in which the request
    // may already be answered. The controls must be off right after it, or the spin hasn't begun.
    void draw(std::string_view outcome) {
        world.server.play({.action = "drawslot", .outcome = std::string(outcome)});
        tap(bar->button(Role::spin));
        visit.must(!idle(), "SPIN does nothing");
    }

    // Lets up to 600 seconds pass, one at a time. If the game is at rest already, no time passes
    // and only the prize is looked for.
    void untilIdle(const std::string& name) {
        int seconds = 0;
        for (; !idle() && seconds < 600; ++seconds) {
            world.run(1);
            if (world.find<jackpotAnimation>()) visit.shot(name + " overlay");
            if (auto* total = world.find<TotalWin>())
                if (auto* goOn = button(*total, 0)) {
                    visit.shot(name + " total");
                    // Not done with tap(), which would fail while the button can't be reached yet;
                    // here the next second simply tries again.
                    world.stage.tap(*goOn);  // once it has come down
                }
            // True for 0 and the powers of two, so pictures are taken at 0, 1, 2, 4, 8 and so on
            // up to 512.
            if ((seconds & (seconds - 1)) == 0) visit.shot(name + " " + std::to_string(seconds));  // ever more rarely
        }
        visit.must(idle(), name + " never ends");
        auto* prize = world.find<jackpotprizeAnimation>();
        if (!prize) return;
        visit.shot(name);
        tap(*button(*prize, 0));
    }

    // A plain win is shown with the next spin; everything else stands in the header at once.
    void settled(const std::string& name) {
        visit.must(global.credit == balance(), name + ": the client knows another balance than the server");
        // A visible gamble button is taken as the sign of a plain win, which the header may not
        // hold yet. The client's own balance must be right even then.
        const bool plain = bar->gamble().visible();
        visit.must(plain || header->getCredit() == balance(), name + ": the header shows another balance");
        visit.must(!world.find<jackpotAnimation>() && !world.find<TotalWin>(), name + ": an overlay stays");
    }

    void stop() {
        draw("lose");
        world.run(1.2);
        // This tap comes 1.3 seconds after the first, as tap() adds 0.1 to the 1.2; the game then
        // has 0.9 seconds to come to rest.
        tap(bar->button(Role::spin));
        world.run(0.8);
        visit.must(idle(), "STOP doesn't stop");
        settled("stop");
    }

    void refusal() {
        world.server.play({.action = "drawslot", .status = "error", .error = "invalid_action"});
        // draw() can't be used here: it demands that the controls go off, while a refused spin may
        // have given them back already.
        tap(bar->button(Role::spin));
        world.run(0.5);
        visit.shot("refusal");
        if (auto* message = world.find<Alert>()) tap(message->button(0));
        visit.must(idle(), "a refused spin leaves the controls off");
        if (slots::find(visit.screen)->controls.stakeBack) settled("refusal");
    }

    // Needs a win still open from the last spin. After a right guess the win is collected by
    // another tap; after a wrong one the panel gets no more taps.
    void doubleUp(std::string_view outcome) {
        visit.must(bar->gamble().visible(), "a win can't be doubled");
        tap(bar->gamble());
        world.run(0.5);
        auto* panel = world.find<DoubleUpPanel>();
        visit.must(panel, "the double-up doesn't open");
        visit.shot("double-up");
        world.server.play({.action = "playbonus", .outcome = std::string(outcome)});
        tap(*button(*panel, 0));
        world.run(1);
        visit.shot("double-up " + std::string(outcome));
        world.run(2);
        if (outcome == "win") collect(*panel);
        untilIdle("double-up");
        visit.must(outcome == "lose" || header->getCredit() == balance(), "the double-up isn't in the header");
    }

    void collect(Node& panel) {
        const bool cards = slots::find(visit.screen)->doubleUp.panel == slots::Panel::cards;
        // Numbers count from 0 and only the buttons that work now: the seventh on a panel with
        // cards, the first on others.
        tap(*button(panel, cards ? 6 : 0));
        world.run(0.3);
    }

    void automatic() {
        for (const char* outcome : {"lose", "win", "lose"})
            world.server.play({.action = "drawslot", .outcome = outcome});
        tap(bar->button(Role::automatic));
        world.run(12);
        visit.shot("automatic");
        while (!bar->button(Role::automatic).touchable()) world.run(0.1);
        tap(bar->button(Role::automatic));
        untilIdle("automatic play");
    }

    // Breaks off 8 seconds into the round, without untilIdle(). Five seconds after the return, no
    // ControlBar may be found.
    void leave() {
        draw("freegames");
        world.run(8);
        backToLobby();
        world.run(5);
        visit.must(!world.find<ControlBar>(), "the game goes on after the player has left");
    }

    bool idle() const { return bar->button(Role::betPlus).touchable(); }
    Money balance() const { return world.server.ledger().balance("player mira"); }

    void tap(Node& node) {
        visit.must(world.stage.tap(node), "something that should be touched can't be reached");
        world.run(0.1);
    }

    // Of those that work now.
    static Buttons* button(Node& within, int number) {
        Buttons* found = nullptr;
        // Goes depth first, children in order; a hidden or untouchable node shuts out all below
        // it. With number 1, the first button lowers it to 0 and the second is found. Null if
        // there are too few.
        const auto search = [&](auto& self, Node& node) -> void {
            if (!node.visible() || !node.touchable()) return;
            if (auto* one = dynamic_cast<Buttons*>(&node); one && number-- == 0) found = one;
            for (const auto& child : node.children())
                if (!found) self(self, *child);
        };
        search(search, within);
        return found;
    }

    Visit& visit;
    World& world;
    ControlBar* bar = nullptr;
    game_header* header = nullptr;
};

}  // namespace

void visitSlot(Visit& visit) { SlotVisit(visit).play(); }
