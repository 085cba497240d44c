// Plays the 4D lottery: bets on numbers, finds the bets in the lists, cancels some and wins others. Some replies are
// late, lost or can't be read. The stand-in's calendar begins on a Wednesday at noon, the day of a draw.
#include "client/global.h"
#include "client/screens/fourd/BetPage.h"
#include "client/screens/fourd/HomePage.h"
#include "client/screens/fourd/InputWayPicker.h"
#include "engine/ui/Alert.h"
#include "records/Brand.h"
#include "tour/reading.h"
#include "tour/tiles.h"
#include "tour/Visit.h"

namespace {

using namespace fourd;

// The limit on draw calls to which the home page, the betting form and the list of bets are held.
constexpr int drawCalls = 120;

// Plays one long story whose steps depend on each other: later ones count the bets, dates and
// refunds that earlier ones have left behind. A step that is added, dropped or moved changes the
// numbers in history() and dateFilter(). The steps up to lostReply() stay on the betting page.
// history() goes back to the home page, and from then on each step begins and ends there, until
// comeAgain() returns to the lobby.
class LotteryVisit {
public:
    explicit LotteryVisit(Visit& visit) : visit(visit), world(visit.world) {}

    void play() {
        visit.login();
        failedStarts();
        home();
        press("betting");
        comparePackages();
        judgeProviders();
        inputWays();
        faults();
        bets();
        lostReply();
        history();
        lostAndCancelled();
        lostAndOtherCancelled();
        cancelledBeforeReply();
        cancelledLate();
        dateFilter();
        drawAndWin();
        outcomeStaysUnknown();
        missingFields();
        comeAgain();
    }

private:
    // ---- the steps of a visit

    void failedStarts() {
        world.server.follow({.action = "init4d", .status = "error", .error = "service_unavailable"});
        enter();
        confirm("a refused start");
        must(!world.find<fourd::HomePage>(), "the lottery opens though it was refused");
        leave();
        // The player is back in the lobby before these four seconds are over, so the reply reaches
        // a client that has left. The five seconds below let it come in before home() starts the
        // lottery properly.
        world.server.follow({.action = "init4d", .delay = std::chrono::seconds(4)});
        enter();
        leave();
        world.run(5);
    }

    void home() {
        // Keeps the start data that this first proper start receives. The steps that follow
        // compare the screen with it.
        world.server.follow({.action = "init4d", .edit = [this](Json& sent) { initial = sent.at("initial"); }});
        enter();
        for (std::size_t logo = 0; const Json& provider : initial.at("providers")) {
            must(world.shows("brand/" + textOf(provider.at("brand")), in(*logos()[logo])),
                 "a logo is another provider's");
            turnToLogo(logo);
            world.run(1);
            // Exactly one logo may be fully opaque, the one turned to. The logos must stand in the
            // order of the providers in the reply.
            for (std::size_t other = 0; const auto& mark : logos())
                must((mark->alpha() == 1) == (other++ == logo), "another provider's logo is lit");
            ++logo;
            visit.savePicture("home " + textOf(provider.at("brand")));
            judgeBoard(provider);
        }
        visit.drawnWithin(drawCalls);
    }

    void comparePackages() {
        const Json& packages = initial.at("packages");
        // The page may hold other pickers, so the right one is recognised by its first item, whose
        // text begins with the word for a package.
        const auto isPicker = [](Node& node) {
            const auto* one = dynamic_cast<Picker*>(&node);
            return one && one->items().front().text.starts_with(translate("package"));
        };
        auto& picker = dynamic_cast<Picker&>(*world.find(isPicker));
        // The last package first, then the first, so that the table has to change both times and
        // the bets that follow use the first package. The rows count from 0 here, without a head.
        for (const int row : {int(packages.size()) - 1, 0}) {
            tap(picker.button());
            tap(*picker.row(row));
            judgePays(packages.at(std::size_t(row)));
        }
    }

    void inputWays() {
        pressLabel("2027-01-06");
        auto& picker = *world.find<InputWayPicker>();
        // Row 0 is the head of the table, so the ways of input begin at 1. The loop ends on the
        // last way, which asks for three amounts, and faults() and bets() go on with it.
        for (int way = 1; way < fourd::inputWays; ++way) {
            tap(picker.button());
            if (way == 1) visit.savePicture("input ways");
            must(!world.stage.tap(*picker.row(0)), "the table's head can be chosen");
            tap(*picker.row(way));
            const auto& stakes = line(0).stakes;
            must(std::ranges::count_if(stakes, [](TextInput* one) { return one->enabled(); }) == way - 1,
                 "a way of input asks for other amounts");
            // 0.29 is a trap for rounding: multiplied by 100 as a double it falls just below 29,
            // and cutting it off would give 228 instead of 229 in the third way.
            write(0, "0042", {"2", "0.29", "1"});
            const Money costs[] = {100, 200, 229, 329};
            // The costs are those of one provider, and two are chosen on one date, hence the
            // factor. In the third way 2.00 and 0.29 make 229, and the slip costs 4.58.
            place(2 * costs[way - 1], "");
        }
    }

    void faults() {
        write(0, "12", {"1"});
        mustNotBet("a number of two digits", translate("invalid_number"));
        write(0, "1234", {"1"});
        const auto dates = [this] { return world.find<DrawChooser>()->dates(); };
        // A date that can't be had must leave the choice as it was, so it is compared as a whole.
        const auto before = dates();
        pressLabel("2027-01-08");
        must(dates() == before && world.sees("2027-01-08,Clover 4D " + translate("no_lottery")),
             "a date without a draw can be chosen, or the player isn't told why not");
        visit.savePicture("no draw");
        // Makes the slip far too dear: 1234 has 24 orders, and 24 times 1000.00 at two providers
        // are 48'000.00.
        tap(*line(0).permute);
        write(0, "1234", {"1000"});
        mustNotBet("too little money", translate("insufficient_fund"));
        confirm("too little money");
        // Must also take the mark for all orders off the line, since bets() sets it with a single
        // tap of its own.
        press("clear");
    }

    void bets() {
        write(0, "1123", {"0.5", "", "0.1"});
        tap(*line(0).permute);
        write(1, "7070", {"1", "1"});
        // 1123 has 12 different orders. At 0.50 and 0.10 each that is 7.20 per provider, or 14.40
        // for both; 7070 at 1.00 and 1.00 costs 4.00.
        for (const auto& [place, cost] : {std::pair{0u, 2 * 12 * 60}, {1u, 2 * 200}})
            must(world.sees(written(cost), near(*line(place).number, {640, 10})),
                 "a line doesn't show that it costs " + written(cost));
        visit.savePicture("form");
        visit.drawnWithin(drawCalls);
        // The first tap adds a second date, so two providers make four draws; the second tap takes
        // it away again, and two are left. The total must follow both times.
        for (const int draws : {4, 2}) {
            pressLabel("2027-01-09");
            must(world.sees(written(draws * (12 * 60 + 200)), total), "the total doesn't follow the number of dates");
            judgeTotal();
        }
        // The scripted outcome lets 3211 win the first prize. It is one of the orders of 1123, so
        // this slip brings the win that drawAndWin() expects.
        place(2 * (12 * 60 + 200), "3211 first");
    }

    // The reply to a bet on 5555 is lost. The player cancels half of that bet, and also a bet on 7070. Then the player
    // chooses another way of input, and sends the bet on 5555 again. The server must take that bet only once.
    void lostReply() {
        const Money before = balance();
        loseReplyTo("5555");
        press("back");
        press("bethistory");
        type(*world.find<TextInput>(), "7070");
        cancel("cancel_bet", "7070", 200);
        type(*world.find<TextInput>(), "5555");
        cancel("cancel_bet", "5555", 100);
        closeRecords();
        press("betting");
        // In this way the form asks for one amount only, and the slip on 5555 has no more than
        // one. It must still be recognised as the bet that was already sent.
        chooseWay(2);
        press("placebet");
        confirm("a bet that was tried again");
        // 5555 cost 200 and gave back 100, so 100 of it remain, and 7070 gave back 200. The
        // balance is therefore 100 higher than before; a second bet on 5555 would make it 100
        // lower.
        must(before - balance() == 100 - 200, "a bet that was tried again isn't taken once");
        mustShowBalance();
    }

    void history() {
        press("back");
        must(!world.find<InputWayPicker>(), "the picker stays on the home page");
        lists([this] { press("bethistory"); });
        // The 14 bets are eight from inputWays(), four from bets() and two on 5555, as each number
        // counts once per provider. Cancelled bets stay in this list. Eight fit on a page.
        must(rows() == 8 && world.sees("1 / 2") && !turns("<") && turns(">"), "the first page of 14 bets is wrong");
        visit.savePicture("history");
        visit.drawnWithin(drawCalls);
        // Unlike press(), world.tap() lets no time pass, so the reply needs the half second before
        // lists() judges the rows.
        lists([this] { world.tap(">"), world.run(0.5); });
        must(rows() == 6 && world.sees("2 / 2") && turns("<") && !turns(">"), "the second page of 14 bets is wrong");

        TextInput& search = *world.find<TextInput>();
        type(search, "7070");
        must(rows() == 2, "the search finds other bets");
        judgeRecord(0, {{"drawdate", "01-06"},
                        {"provider", "Comet Draw"},
                        {"numberofbetting", "7070"},
                        {"B", "1.00"},
                        {"S", "1.00"},
                        {"SA", ""},
                        {"total", "2.00"}});
        type(search, "1123");
        // The stakes are listed for one order, but the total for all of them: 12 times 0.60 make
        // 7.20.
        judgeRecord(0, {{"numberofbetting", "1123 ×12"}, {"B", "0.50"}, {"S", ""}, {"SA", "0.10"}, {"total", "7.20"}});
        type(search, "5555");
        // lostReply() has already cancelled one half of this ticket, so cancelling the ticket as a
        // whole refunds just the other 100.
        cancel("cancel_ticket", "5555", 100);
        type(search, "");
        lists([this] { press("cancelrecord"); });
        // One bet on 7070 and both on 5555.
        must(rows() == 3, "other bets are listed as cancelled");
        for (const char* kind : recordKinds)
            must(dynamic_cast<ToggleButton&>(*named(translate(kind))).selected() ==
                     (std::string_view(kind) == "cancelrecord"),
                 "another list is marked");
        closeRecords();
    }

    // The player cancels a bet whose reply was lost. When he sends it again, a message must say that it is cancelled.
    // From then on the slip that stays on the form is a new bet.
    void lostAndCancelled() {
        press("betting");
        // Takes the first date away, and the next line chooses the second, so 6006 is bet on
        // January 9 alone. dateFilter() counts on that.
        pressLabel("2027-01-06");
        pressLabel("2027-01-09");
        loseReplyTo("6006");
        press("back");
        press("bethistory");
        type(*world.find<TextInput>(), "6006");
        cancel("cancel_ticket", "6006", 200);
        closeRecords();
        press("betting");
        mustNotBet("a bet that the player has cancelled", ": " + translate("cancelled"));
        // The slip still stands on the form. The same tap that was just refused must now place it
        // and take the full cost.
        place(200, "");
        // Takes the date away and returns to the next draw, with which the following steps bet.
        pressLabel("2027-01-09");
        press("nextdraw");
        press("back");
    }

    // The reply to a bet is lost. The player cancels a bet from an earlier visit, on one of the same numbers. The bet
    // whose reply was lost must stay valid.
    void lostAndOtherCancelled() {
        press("betting");
        write(0, "6116", {"1"});
        place(200, "");
        press("back");
        // Leaving the lottery makes the ticket on 6116 one from an earlier visit before the second
        // ticket with this number is sent.
        leave();
        enter();
        press("betting");
        // The second ticket holds 6116 and 6117 and costs 400, the first only 200. The refund
        // below therefore tells which of the two was cancelled.
        write(1, "6117", {"1"});
        loseReplyTo("6116");
        press("back");
        press("bethistory");
        type(*world.find<TextInput>(), "6116");
        const Money before = balance();
        press("cancel");
        press("cancel_ticket");
        must(balance() - before == 200, "another ticket is cancelled");
        closeRecords();
        press("betting");
        // Sends the lost slip again. The server already has it, so the balance must stay just the
        // refund of 200 above `before`, which was read after the lost bet.
        press("placebet");
        confirm("a bet that was tried again");
        must(balance() - before == 200, "a bet that stands is bet once more");
        mustShowBalance();
        press("back");
    }

    // The player finds a bet in the list of bets, and cancels it before the reply to the bet comes.
    void cancelledBeforeReply() {
        press("betting");
        write(0, "8008", {"1"});
        world.server.follow({.action = "placebet", .delay = std::chrono::seconds(20)});
        press("placebet");
        press("back");
        press("bethistory");
        type(*world.find<TextInput>(), "8008");
        // This list is requested while the bet is still open, but arrives after it was cancelled.
        // The rows already on the screen remain usable meanwhile, so cancel() can work.
        world.server.follow({.action = "betrecord", .delay = std::chrono::seconds(10)});
        press("history");
        cancel("cancel_ticket", "8008", 200);
        // Outlasts both delays. Neither the old list nor the late reply to the bet may undo what
        // the player has seen: no button to cancel, no message about a placed bet.
        world.run(20);
        must(!labelled(world, translate("cancel")), "an old reply lists a cancelled bet as open");
        closeRecords();
        mustShowBalance();
        must(!world.find<Alert>(), "a cancelled bet is reported as placed");
    }

    // The player cancels a bet, and bets again before the reply to the cancelling comes.
    void cancelledLate() {
        press("betting");
        // The slip on 8008 still stands on the form, since its reply came after it was cancelled.
        // Here it is placed as a new bet.
        place(200, "");
        press("back");
        press("bethistory");
        type(*world.find<TextInput>(), "8008");
        world.server.follow({.action = "cancelbet", .delay = std::chrono::seconds(20)});
        press("cancel");
        press("cancel_ticket");
        closeRecords();
        press("betting");
        write(0, "8009", {"1"});
        place(200, "");
        press("back");
        // By now the late reply to the cancelling is in. The header must go on showing the balance
        // that includes the later bet on 8009.
        world.run(20);
        mustShowBalance();
    }

    void dateFilter() {
        press("bethistory");
        // On January 9 lie the two cancelled bets on 6006 and the two that replaced them. Nothing
        // was bet on January 10, so there the list must say that it is empty.
        for (const auto& [date, bets] : {std::pair{"2027-01-10", 0}, {"2027-01-09", 4}}) {
            auto& picker = *world.find<Picker>();
            const auto item = std::ranges::find(picker.items(), date, &Picker::Item::id);
            tap(picker.button());
            if (bets == 4) visit.savePicture("dates");
            // picker.row() wants a position, so the item found by its id is turned into its
            // distance from the first.
            Node* row = picker.row(int(item - picker.items().begin()));
            must(row, std::string(date) + " isn't among the dates");
            tap(*row);
            world.run(0.5);
            must(rows() == bets && world.sees(translate("norecords")) == (bets == 0), "a date finds other bets");
        }
        closeRecords();
    }

    void drawAndWin() {
        press("betting");
        // The visit began at noon, so this is just past 19:00, when betting on the day's draw
        // ends. The form still has that draw chosen.
        world.stall(7 * 3600 + 1);
        write(0, "1234", {"1"});
        mustNotBet("a closed date", "2027-01-06 19:00:00,Comet Draw " + langTranslate("stopBet"));
        confirm("a closed date");
        must(world.find<DrawChooser>()->dates() == std::vector<std::string>{"2027-01-09"},
             "the next draw stays one that has closed");
        press("back");

        const Money before = balance();
        // Another hour, after which the draw has taken place and the wins are paid.
        world.stall(3600);
        press("bethistory");
        lists([this] { press("hitrecord"); });
        // For one provider: the stake of 0.50 wins 2500 times its amount and that of 0.10 wins
        // 6000 times, together 1850.00.
        const Money win = 50 * 2500 + 10 * 6000;
        must(world.sees("+" + written(win)), "the win isn't listed");
        // Both providers pay this win. The balance may be higher still, because other bets of this
        // visit can win as well.
        must(balance() >= before + 2 * win, "the win isn't paid");
        mustShowBalance();
        visit.savePicture("won");
        closeRecords();
    }

    // The client can never read what became of a bet. It must show the player his list of bets, so that he doesn't
    // place it twice.
    void outcomeStaysUnknown() {
        // How often the player has to ask before the client gives up: once if the server calls the
        // slip a duplicate, twice if the reply says "ok" without any details.
        for (const auto& [times, answer] :
             {std::pair{1, R"({"status":"error","error":"duplicate_entry"})"}, {2, R"({"status":"ok"})"}}) {
            press("betting");
            loseReplyTo("4114");
            // Read after the lost bet, which the server has taken, so none of the further attempts
            // may change it.
            const Money before = balance();
            world.server.follow({.action = "placebet", .times = times, .body = answer});
            for (int asked = 0; asked < times; ++asked) {
                press("placebet");
                confirm("an answer that can't be read");
            }
            world.run(0.5);
            must(world.sees(translate("nottold")), "no message sends the player to his list of bets");
            visit.savePicture("never told");
            confirm("a bet that may have been placed");
            must(world.find<List<fourd::BetRecord>>() && rows() > 0, "the list of bets doesn't open");
            judgeRecord(0, {{"numberofbetting", "4114"}});
            closeRecords();
            // The slip must be gone from the form. Another tap then finds no number to bet on,
            // which is the reason expected here.
            mustNotBet("a bet that may have been placed", translate("invalid_number"));
            must(balance() == before, "a bet that may have been placed is placed again");
            mustShowBalance();
            press("back");
        }
    }

    void missingFields() {
        press("bethistory");
        // Lists whose records lack the ticket's number must still be shown and must still offer to
        // cancel. Here the taps themselves are the test, as press() fails if its button is
        // missing.
        const auto nameless = [](Json& sent) {
            for (Json& record : sent.at("game").at("records")) record.erase("ticketid");
        };
        world.server.follow({.action = "betrecord", .edit = nameless});
        press("betrecord");
        press("cancel");
        press("cancel_bet");
        closeRecords();
        press("betting");
        write(0, "4224", {"0.5"});
        // This reply names neither ticket nor user, and the list of bets is refused too. The bet
        // must count as placed all the same, and within eight seconds the header must show the
        // right balance.
        world.server.follow({.action = "placebet", .edit = [](Json& sent) {
                                 sent.erase("ticketid");
                                 sent.erase("user");
                             }});
        world.server.follow({.action = "betrecord", .status = "error", .error = "service_unavailable"});
        press("placebet");
        must(world.sees(translate("placed")), "a bet whose ticket has no number is taken for a cancelled one");
        confirm("a placed bet");
        world.run(8);
        mustShowBalance();
        press("back");
    }

    void comeAgain() {
        press("betting");
        press("clear");
        // Switches this provider off, which leaves Clover 4D alone. That is why the slip below
        // costs 100 and not 200.
        world.tap("Comet Draw");
        write(0, "9001", {"1"});
        place(100, "");
        press("back");
        leave();
        enter();
        press("betting");
        // Read after leaving and entering again, so the choice must have outlived the pages. The
        // providers are compared by their short ids, not by the names on the buttons.
        const DrawChooser& draws = *world.find<DrawChooser>();
        must(draws.providers() == std::vector<std::string>{"clover"} &&
                 draws.dates() == std::vector<std::string>{"2027-01-09"},
             "the player's last choice isn't remembered");
        press("back");
        leave();
    }

    // ---- what the player does

    void enter() {
        must(enterByTile(world, visit.screen), "the lottery's tile can't be reached");
        must(world.runUntil([this] { return world.screen() == visit.screen; }, 60), "the lottery doesn't open");
        world.run(0.5);
    }

    // Works from the lottery's home page only; on the betting page "back" leads no further than
    // that page.
    void leave() {
        press("back");
        must(world.screen() == brandOf(global.country).lobbyId, "back doesn't lead to the lobby");
    }

    void tap(Node& node) {
        must(world.stage.tap(node), "a control can't be reached");
        world.run(0.2);
    }

    // Also finds a button that can't be touched, for instance under a window or while it is faint,
    // so use it to look at a button. pressLabel() is the one for tapping.
    Button* named(const std::string& label) const {
        Node* found = world.find([&](Node& node) {
            auto* button = dynamic_cast<Button*>(&node);
            return button && button->label() == label;
        });
        must(found, "there is no button " + label);
        return dynamic_cast<Button*>(found);
    }

    // An arrow is faint if it can't turn the page.
    bool turns(const char* arrow) const { return named(arrow)->alpha() == 1; }

    // Two pages or windows may hold buttons with the same label. Only one that a finger could
    // reach counts, so this fails if a window covers the button.
    void pressLabel(const std::string& label) {
        Node* found = world.find([&](Node& node) {
            auto* button = dynamic_cast<Button*>(&node);
            return button && button->label() == label && world.stage.reachable(*button);
        });
        must(found, "there is no button " + label);
        tap(*found);
        world.run(0.5);
    }
    void press(std::string_view key) { pressLabel(translate(key)); }

    void chooseWay(int way) {
        auto& picker = *world.find<InputWayPicker>();
        tap(picker.button());
        tap(*picker.row(way));
    }

    void closeRecords() {
        must(world.tapPicture(style::close.up.key), "the records can't be closed");
        world.run(0.2);
    }

    std::span<const std::unique_ptr<Node>> logos() const {
        // Depends on how the home page is built: its second child must be the row of logos.
        // Another child placed before it would have to change the index.
        return world.find<fourd::HomePage>()->children()[1]->children();
    }
    void turnToLogo(std::size_t place) { tap(*logos()[place]); }

    void confirm(const std::string& what) {
        must(world.find<Alert>(), "no message reports " + what);
        tap(world.find<Alert>()->button(0));
    }

    // The tap proves that the field can be reached. The text is then set as a whole, and changed()
    // is called by hand, so that the page works out its costs and total as it does after typing.
    void type(TextInput& input, std::string_view text) {
        tap(input);
        input.text(text);
        input.changed();
        world.run(0.2);
    }

    // Amounts that the caller leaves out are empty texts, and they overwrite what stood in the
    // field. Fields that the way of input has switched off are passed over, so the same call fits
    // each way.
    void write(std::size_t place, std::string_view number, std::array<std::string_view, 3> amounts) {
        type(*line(place).number, number);
        for (std::size_t kind = 0; kind < amounts.size(); ++kind)
            if (line(place).stakes[kind]->enabled()) type(*line(place).stakes[kind], amounts[kind]), judgeTotal();
    }

    // After each amount that is typed, the total must be the sum of the lines' costs.
    void judgeTotal() const {
        // Adds up the costs as the screen shows them beside the lines, so a line and the total
        // have to agree for the player, too.
        Money sum = 0;
        for (const BetPage::TypedLine& one : world.find<BetPage>()->lines())
            sum += amountIn(textAround(near(*one.cost, {50, 10})));
        const std::string shown = textAround(total);
        must(shown == written(sum), "the lines cost " + written(sum) + ", and the total reads " + shown);
    }

    // Gives the first text that isn't empty at this place, or "" if there is none.
    std::string textAround(const Where& place) const {
        const auto isWritten = [](Node& node) {
            const auto* text = dynamic_cast<Text*>(&node);
            return text && !text->text().empty();
        };
        const Node* found = world.find(isWritten, place);
        return found ? dynamic_cast<const Text&>(*found).text() : "";
    }

    // Places the slip on the form and checks each stage of it: the total before the tap, the
    // amount taken from the balance, the ticket and cost in the message, the emptied form and the
    // header. `cost` is the sum for all providers, dates and lines.
    void place(Money cost, std::string outcome) {
        const Money before = balance();
        const auto reply = std::make_shared<Json>();
        must(world.sees(written(cost), total), "the form doesn't show the cost of " + written(cost));
        world.server.follow(
            {.action = "placebet", .outcome = std::move(outcome), .edit = [reply](Json& sent) { *reply = sent; }});
        press("placebet");
        must(before - balance() == cost, "the slip costs another amount than it showed");
        const Alert* news = world.find<Alert>();
        must(news && world.sees(textOf(reply->at("ticketid")), in(*news)) && world.sees(written(cost), in(*news)),
             "no message names the ticket's number and cost");
        confirm("a placed bet");
        must(line(0).number->text().empty(), "the placed bet stays on the form");
        mustShowBalance();
    }

    void loseReplyTo(std::string_view number) {
        write(0, number, {"1"});
        // Answers no call at all from here on, so repeated requests stay unanswered as well. The
        // server takes the bet nevertheless; the balances in lostReply() show that.
        world.server.improvise([](const standin::Call&) { return standin::Script{.drop = standin::Drop::unanswered}; });
        press("placebet");
        // The client may ask many times before it gives up, hence the long limit. It ends as soon
        // as the message appears.
        must(world.runUntil([this] { return world.find<Alert>(); }, 2000), "no message reports a bet without a reply");
        confirm("a lost bet");
        // Ends the silence. In the 20 seconds that follow the client can learn the balance after
        // the lost bet, which the header then must show.
        world.server.improvise({});
        world.run(20);
        mustShowBalance();
    }

    // Presses the first "cancel" it can reach, so the caller narrows the list to `number` first.
    // `what` chooses between a single bet and its whole ticket: of 5555 the single bet refunds
    // 100, while a ticket on two providers like 6006 refunds 200.
    void cancel(std::string_view what, const std::string& number, Money refund) {
        const Money before = balance();
        press("cancel");
        const Where question = in(*world.find<Alert>());
        must(world.sees(number, question) && world.sees(translate("ask_cancel"), question),
             "the question is about another bet than " + number);
        visit.savePicture("cancel");
        press(what);
        must(balance() - before == refund, std::string(what) + " refunds another amount");
        mustShowBalance();
    }

    // ---- what must hold

    // The lottery shows money with two decimals at every brand.
    static std::string written(Money amount) {
        // Adding 100 and dropping the first digit keeps the leading zero: 205 gives 105, then
        // "05", and so "2.05". The amount must not be negative.
        const std::string cents = std::to_string(100 + amount % 100).substr(1);
        return std::to_string(amount / 100) + "." + cents;
    }

    const Node& titled(const std::string& words) const {
        const Node* title = labelled(world, words);
        must(title, "nothing is titled " + words);
        return *title;
    }

    // Each number must stand below the prize that it has won. Ten numbers that share a prize must stand in the order of
    // the reply.
    void judgeBoard(const Json& provider) const {
        const Json& result = provider.at("result");
        // `right` and `below` lead from the middle of the prize's title to the middle of a field
        // of 60 by 50, in which the number must stand.
        const auto mustStand = [&](const Json& number, const std::string& prize, double right, double below) {
            const Point title = middleOf(titled(translate(prize)));
            must(world.sees(textOf(number), within({title.x + right - 30, title.y + below - 25, 60, 50})),
                 textOf(number) + " isn't shown as " + prize);
        };
        const Point name = middleOf(titled(textOf(provider.at("name"))));
        must(world.shows("brand/" + textOf(provider.at("brand")), within({name.x - 330, name.y - 40, 200, 200})),
             "the result bears another emblem");
        // The reply gives this flag either as true or as 1, and both mean that bets are taken.
        const bool open = provider.at("placebet") == true || provider.at("placebet") == 1;
        must(world.sees(open ? textOf(result.at("date")) : translate("closed"), within({640, 140, 250, 50})),
             "the result bears another date");
        for (const char* prize : {"first", "second", "third"}) mustStand(result.at(prize), prize, 0, 52);
        // Two rows of five, 77 apart and centred below the title: number 0 stands 154 to the left
        // and 50 down, number 7 exactly in the middle and 110 down.
        for (const char* prize : {"special", "consolation"})
            for (int i = 0; i < 10; ++i)
                mustStand(result.at(prize).at(std::size_t(i)), prize, 77 * (i % 5 - 2), i < 5 ? 50 : 110);
    }

    // A row of the list must show these words, each below the title of its column.
    void judgeRecord(int row, const std::vector<std::pair<std::string, std::string>>& cells) const {
        const Node& record = *world.find<List<fourd::BetRecord>>()->row(row);
        for (const auto& [title, words] : cells) {
            const double column = middleOf(titled(translate(title))).x;
            // A cell is whatever belongs to the row and has its middle less than 30 from the
            // middle of the column's title. The columns may thus change places without a change
            // here.
            const Where cell = [&record, column](const Node& node) {
                return record.holds(&node) && std::abs(middleOf(node).x - column) < 30;
            };
            const Node* text = world.find(
                [](Node& node) {
                    const auto* one = dynamic_cast<const Text*>(&node);
                    return one && !one->text().empty();
                },
                cell);
            // Empty words demand an empty cell, so an amount that wasn't staked may not even show
            // a zero.
            must(words.empty() ? !text : world.sees(words, cell), "a bet isn't listed with " + title + " " + words);
        }
    }

    // Each provider must stand beside its emblem, faint while it takes no bets.
    void judgeProviders() const {
        for (const Json& provider : initial.at("providers")) {
            const Button& box = *named(textOf(provider.at("name")));
            const bool open = provider.at("placebet") == true || provider.at("placebet") == 1;
            // Compares both ways: an open provider that is faint is as wrong as a closed one that
            // is fully opaque.
            must(world.shows("brand/" + textOf(provider.at("brand")), in(box)) && (box.alpha() == 1) == open,
                 box.label() + " bears another emblem, or looks closed though it isn't");
        }
    }

    // The table of what a stake of 1 wins must have a row for each kind of stake, and a column for each prize.
    void judgePays(const Json& package) const {
        must(world.sees(translate("package") + " " + textOf(package.at("id"))), "another package is chosen");
        // The first 56 belong to the names of the kinds, and five equal columns share the rest.
        // All places are worked out within the chooser, then turned into places on the stage.
        constexpr double first = 56, cell = (DrawChooser::width - first) / 5, height = DrawChooser::payHeight,
                         top = DrawChooser::paysTop;
        for (double x = first + cell / 2; const char* prize : {"first", "second", "third", "special", "consolation"}) {
            const Point at = world.find<DrawChooser>()->toStage({x, top + height / 2});
            must(world.sees(translate(prize + std::string("_short")), within({at.x - 20, at.y - 10, 40, 20})),
                 std::string("another prize is named in the column of ") + prize);
            x += cell;
        }
        for (int row = 1; const char* kind : {"B", "S", "SA"}) {
            for (double x = first + cell / 2; const Json& pays : package.at(kind)) {
                // Row 0 holds the names of the prizes, so the kinds begin at 1, and the middle of
                // their first row lies 1.5 heights down. The package must list its pays in the
                // order of the columns.
                const Point at = world.find<DrawChooser>()->toStage({x, top + height * (row + 0.5)});
                must(world.sees(textOf(pays), within({at.x - 10, at.y - 10, 20, 20})),
                     std::string(kind) + " isn't listed to win " + textOf(pays));
                x += cell;
            }
            ++row;
        }
    }

    // `act` opens a list of bets, which must be those of the server's reply.
    void lists(const Fn& act) {
        // The script has to be set before act() sends the request, and act() must let enough time
        // pass for the reply. Otherwise nothing is recorded, and reading the records fails.
        const auto reply = std::make_shared<Json>();
        world.server.follow({.action = "betrecord", .edit = [reply](Json& sent) { *reply = sent; }});
        act();
        const Json& records = reply->at("game").at("records");
        must(rows() == std::ssize(records), "other bets are listed than the reply has");
        for (int row = 0; const Json& record : records) judgeRecord(row++, cellsOf(record));
    }

    // Turns a record of the reply into the words that the list must show: "2027-01-06" is
    // shortened to "01-06", an amount of zero becomes an empty cell, and twelve orders add " ×12"
    // to the number.
    std::vector<std::pair<std::string, std::string>> cellsOf(const Json& record) const {
        const auto amount = [&](const char* key) {
            const Money sum = record.at(key);
            return sum > 0 ? written(sum) : "";
        };
        const Money orders = record.at("orders");
        std::vector<std::pair<std::string, std::string>> cells{
            {"ticket", textOf(record.at("ticketid"))},
            {"drawdate", textOf(record.at("date")).substr(5)},
            {"numberofbetting", textOf(record.at("number")) + (orders > 1 ? " ×" + std::to_string(orders) : "")},
            {"B", amount("B")},
            {"S", amount("S")},
            {"SA", amount("SA")},
            {"total", amount("cost")}};
        // The record names its provider by the brand, while the list shows a name, which is looked
        // up in the start data.
        for (const Json& provider : initial.at("providers"))
            if (provider.at("brand") == record.at("provider"))
                cells.emplace_back("provider", textOf(provider.at("name")));
        // For an open bet no outcome is demanded. A won one must show its win with a plus, others
        // the word for their status.
        if (const std::string status = record.at("status"); status != "open")
            cells.emplace_back("outcome", status == "won" ? "+" + amount("win") : translate(status));
        return cells;
    }

    // The reason may stand on the page or in a message. A message stays open, so callers that
    // expect one must confirm it next.
    void mustNotBet(const std::string& what, const std::string& reason) {
        const Money before = balance();
        press("placebet");
        must(balance() == before && world.sees(reason), what + " isn't refused with its reason");
    }

    // Compares the screen with the balance that the server holds, so it also finds a client that
    // has missed a change.
    void mustShowBalance() { must(world.sees(written(balance())), "the header shows another balance"); }

    const BetPage::TypedLine& line(std::size_t place) const { return world.find<BetPage>()->lines().at(place); }
    int rows() const { return world.find<List<fourd::BetRecord>>()->count(); }
    Money balance() const { return world.balance(fourd::gameId); }

    Visit& visit;
    World& world;
    const Where total = within({420, 552, 180, 88});  // in the bar below the form
    // Empty until home() has run, so the judge functions that read it can't be used earlier.
    Json initial;
};

}  // namespace

void visitFourD(Visit& visit) { LotteryVisit(visit).play(); }
