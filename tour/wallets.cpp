// Plays the pop-ups in which a player moves money from one wallet to another.
#include "tour/wallets.h"

#include "client/Enviroment.h"
#include "client/global.h"
#include "client/widget/wallet/WalletWindow.h"
#include "records/skins/BrandSkins.h"
#include "tour/PopUpPlayer.h"
#include "tour/reading.h"

#include <cmath>
#include <map>

namespace {

class WalletPlayer : PopUpPlayer {
public:
    WalletPlayer(Visit& visit, bool live, const Fn& open)
        : PopUpPlayer(visit, live ? "livewallet" : "wallet"), live(live), tapOpen(open) {}

    void play() {
        open();
        holdPolls();
        judge("at first");
        choose(*window().toPL, 1);
        chooseAmount();
        if (live) savePicture("amount");
        useArrows();

        const standin::Script transfer{.action = live ? "thirdparty" : "wallettransfer"};
        const Money together = global.credit;
        move("a transfer", copyWith(transfer, [](auto& s) { s.delay = std::chrono::seconds(2); }));
        // Where the rules write the credit, the lobby's balance follows the main wallet; elsewhere
        // the transfer must leave it as it was.
        must(!live || global.credit == (skin().rules.writesCredit ? inWallet("main") : together),
             "the lobby shows another balance than before");
        tap(window().reverseBtn, "the swap");
        // The script has no error status, so move() expects the booking although its reply is
        // lost.
        move("a transfer back whose reply is lost",
             copyWith(transfer, [](auto& s) { s.drop = standin::Drop::unanswered; }));
        tap(window().reverseBtn, "the swap");
        move("a transfer that is asked for again", copyWith(transfer, [](auto& s) { s.delay = tooLate; }));
        move("a refused transfer",
             copyWith(transfer, [](auto& s) { s.status = "error", s.error = "insufficient_fund"; }));
        live ? meetMaintenance() : choose(*window().toPL, 2);  // by now all wallets have different balances
        // Leaves an amount chosen on closing, so that the check for 0 after reopening proves a
        // reset.
        if (!live) chooseAmount();
        close();
        open();
        must(amount() == 0, "an amount is still chosen from the last time");
        judge("as it is opened again");
        close();
        openWithoutList();
    }

private:
    WalletWindow& window() const {
        auto* found = world.find<WalletWindow>();
        must(found, "the pop-up isn't open");
        return *found;
    }

    void open() {
        if (!world.find<WalletWindow>()) tapOpen();
        world.run(1);
    }

    void close() {
        tap(window().closeBtn, "the close button");
        must(!world.find<WalletWindow>(), "it doesn't close");
    }

    static const std::string& chosen(const Picker& picker) {
        // A selection of -1 would become the largest size_t, which at() rejects instead of reading
        // astray.
        return picker.items().at(std::size_t(picker.selected())).id;
    }
    Money inSource() const { return inWallet(chosen(*window().fromPL)); }
    Money inTarget() const { return inWallet(chosen(*window().toPL)); }
    Money amount() const { return Money(window().transferSL->value()); }

    void judge(const std::string& when) const {
        // The panels show the balances as they will be: with 300 chosen, a source of 1'000 must
        // read 700 and a target of 200 must read 500.
        judgeFigures(*window().fromItem, chosen(*window().fromPL), -amount(), when);
        judgeFigures(*window().toItem, chosen(*window().toPL), amount(), when);
        for (const Picker* picker : {window().fromPL, window().toPL}) {
            must(textsIn(*picker).front() == titleOf(chosen(*picker)), when + " a wallet has another's name");
            must(!skin().coins || world.shows("icons/" + chosen(*picker) + "Coin", in(*picker)),
                 when + " a wallet has another's coin");
        }
        const Node *least = labelled(world, langText("min")), *most = labelled(world, langText("max"));
        must(least && most && middleOf(*least).x < middleOf(*most).x, when + " an end of the slider is named wrongly");
        for (const Node* arrow : {window().leftBtn, window().rightBtn})
            must((arrow->alpha() == 1) == arrow->touchable(),
                 when + " an arrow looks as if it worked and doesn't, or the other way round");
        must(window().txtTransfer->text() == world.written(amount()), when + " another amount is shown than is chosen");
    }

    // The window must show a wallet's balance after the chosen transfer and, in some brands, its rolling amount, each
    // beneath its name.
    void judgeFigures(const WalletItem& figures, const std::string& wallet, Money change,
                      const std::string& when) const {
        // Names and figures alternate, as in balance, 700, rolling, 0. Only the balance takes the
        // change; the rolling amount stays.
        std::vector<std::string> expected{langText("balance"), world.written(inWallet(wallet) + change)}, seen;
        if (skin().rolling) expected.insert(expected.end(), {langText("rolling"), world.written(rollingOf(wallet))});
        eachVisible<Text>(figures, [&](const Text& figure) {
            if (!isName(figure)) seen.insert(seen.end(), {nameOver(figure), figure.text()});
        });
        must(seen == expected, when + " " + wallet + " reads " + spaced(seen) + " instead of " + spaced(expected));
    }

    static bool isName(const Text& text) {
        return text.text() == langText("balance") || text.text() == langText("rolling");
    }

    // The name of a figure is the nearest text above the figure, in the same panel or else in the head of the list.
    static std::string nameOver(const Text& figure) {
        const Point at = middleOf(figure);
        std::map<double, std::string> names;  // by their distance from the figure
        // Climbs outwards from the figure's own panel and stops at the first holder with a name
        // above the figure, so a name in the panel wins over one in the head of the list.
        for (const Node* holder = figure.parent(); holder && names.empty(); holder = holder->parent())
            eachVisible<Text>(*holder, [&](const Text& text) {
                const Point name = middleOf(text);
                // A smaller y is higher up. For a figure at (100, 50), a name at (100, 30) is 20
                // away and one at (40, 30) about 63; the map's first entry is the nearer.
                if (isName(text) && name.y < at.y) names[std::hypot(name.x - at.x, name.y - at.y)] = text.text();
            });
        return names.empty() ? "" : names.begin()->second;
    }

    const WalletSkin& skin() const {
        const BrandSkins& skins = *Enviroment::brand().skins;
        return live ? *skins.liveWallet : *skins.wallet;
    }

    Money rollingOf(const std::string& wallet) const {
        // Taken from the last reply to walletlist, so such a reply must have been sent before.
        return numberOf(field(world.server.lastReply("walletlist"), "wallets", wallet, "rolling"));
    }

    std::string titleOf(const std::string& wallet) const {
        const auto& kinds = skin().rules.categories;
        const auto kind = std::ranges::find(kinds, wallet, &WalletKind::name);
        // A wallet without a kind is titled by its translated id. A kind with an empty title
        // brings its own text for the language; otherwise the title is a key to translate.
        if (kind == kinds.end()) return langTranslate(wallet);
        return kind->title.empty() ? std::string(kind->titleIn(global.lang)) : langTranslate(kind->title);
    }

    void choose(Picker& picker, int row) {
        tap(&picker.button(), "a picker");
        if (!live) savePicture("targets");
        judgeRows(picker);
        tap(picker.row(row), "a wallet in its list");
        must(picker.selected() == row, "another wallet is chosen than the one tapped");
    }

    // Judges the rows that can be chosen. The row of a closed platform shows no figures.
    void judgeRows(Picker& picker) const {
        for (std::size_t row = 0; row < picker.items().size(); ++row)
            if (const Node* seen = picker.row(int(row)))
                eachVisible<WalletItem>(*seen, [&](const WalletItem& figures) {
                    if (!figures.balance().empty()) judgeFigures(figures, picker.items()[row].id, 0, "in the list");
                });
    }

    void chooseAmount() {
        tap(window().transferSL, "the slider");
        // The tap falls on the slider's middle, so the source must hold enough for a part between
        // nothing and all.
        must(amount() > 0 && amount() < inSource(), "the slider's middle chooses no part of the balance");
        judge("with an amount chosen");
    }

    std::vector<std::string> figures() const {
        std::vector<std::string> all{window().txtTransfer->text()};
        for (const WalletItem* wallet : {window().fromItem, window().toItem})
            for (const std::string& text : textsIn(*wallet)) all.push_back(text);
        return all;
    }

    // Needs an amount between the ends, as chooseAmount() leaves it, so that both arrows have
    // room. Multiplying by `way` turns the left arrow's change of, say, -100 into 100, and one
    // comparison serves both.
    void useArrows() {
        for (const auto& [arrow, way] : {std::pair{window().rightBtn, 1}, {window().leftBtn, -1}}) {
            const Money before = amount();
            tap(arrow, "an arrow");
            must((amount() - before) * way > 0, way > 0 ? "the right arrow chooses no more" : "the left one no less");
            judge("with another amount chosen");
        }
    }

    void move(const std::string& what, const standin::Script& script) {
        chooseAmount();
        const bool refused = !script.status.empty();
        // Read before the confirmation, which sets the amount back and changes the ledger. A
        // choice made while the reply is awaited must therefore not alter what is booked.
        const Money moved = refused ? 0 : amount(), source = inSource(), target = inTarget();
        world.server.follow(script);
        const std::vector<std::string> before = figures();
        tap(window().okBtn, "the confirm button");
        if (script.delay.count() > 0) {
            must(figures() == before, "the figures change before the reply to " + what);
            // Whether this tap works is left open; only the confirm button has to be dead until
            // the reply.
            world.stage.tap(*window().rightBtn);  // some brands let the player choose anew meanwhile
            world.run(0.1);
            must(!world.stage.tap(*window().okBtn), what + " can be confirmed again before its reply");
        }
        if (refused || script.delay == tooLate) confirmMessage();
        if (script.delay == tooLate) {
            must(figures() == before, "the transfer that is to be confirmed again has changed");
            must(!world.stage.tap(*window().transferSL), "a transfer that got no reply can be changed");
            savePicture("unanswered");
            // This asks for the same transfer again, which must be booked only once: with 300
            // chosen from 1'000, the source must end at 700, not at 400.
            tap(window().okBtn, "the confirm button");
        }
        world.run(3);
        must(inSource() == source - moved && inTarget() == target + moved, what + " isn't booked as the player chose");
        // A booked transfer must set the amount back to 0, and a refused one must keep it.
        must((amount() > 0) == refused, "after " + what + " the amount is wrong");
        judge("after " + what);
    }

    void meetMaintenance() {
        choose(*window().toPL, 3);
        // Row 3 is the closed platform. A pop-up that doesn't read the status lets the player try,
        // and the transfer must end in a message without moving money; one that does must block
        // the slider and show no balance.
        if (!Enviroment::brand().skins->liveWallet->rules.readsStatus) {
            const Money before = inSource();
            chooseAmount();
            tap(window().okBtn, "the confirm button");
            confirmMessage();
            return must(inSource() == before, "a closed platform takes a transfer");
        }
        must(!world.stage.tap(*window().transferSL) && window().toItem->balance().empty(),
             "a closed platform takes a transfer");
    }

    void openWithoutList() {
        // Opening asks for the list, so the refusal must be scripted first. The live pop-up gets
        // its list through the same action as its transfers.
        world.server.follow(
            {.action = live ? "thirdparty" : "walletlist", .status = "error", .error = "service_unavailable"});
        open();
        confirmMessage();
        savePicture("unlisted");
        must(!world.stage.tap(*window().transferSL), "an amount can be chosen without a list");
        close();
    }

    const bool live;
    // Refers to the caller's function, so the object must not outlive it; playWallet() and
    // playLiveWallet() create the object only for the length of one call.
    const Fn& tapOpen;
};

}  // namespace

void playWallet(Visit& visit, const Fn& open) { WalletPlayer(visit, false, open).play(); }
void playLiveWallet(Visit& visit, const Fn& open) { WalletPlayer(visit, true, open).play(); }
