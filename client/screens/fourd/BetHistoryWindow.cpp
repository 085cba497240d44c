/*
 * Shows the player's bets as a table with tabs, a number search, a date picker and a pager, and
 * lets him cancel open bets. Each of these controls changes `query` or its page and goes through
 * `turnTo`, which draws what is loaded and requests the records. When `recordsLoaded` reports the
 * same query, `showPage` draws again. Cancelling locks the list until the answer comes and then
 * reloads the page.
 */
#include "client/screens/fourd/BetHistoryWindow.h"

#include "client/assets.h"
#include "client/global.h"
#include "client/screens/fourd/Slip.h"
#include "client/widget/popUp.h"
#include "engine/ui/Alert.h"

namespace fourd {

namespace {

constexpr Extent windowSize{936, 616};
constexpr double windowMargin = 22, recordsTop = 176, recordHeight = 46;

struct RecordColumn {
    const char* title;
    double width;
};
// The widths add up to 892, the window's 936 less a margin of 22 on both sides. `RecordRow::show`
// lists its texts in this order, so a new column needs a text at the same place there.
constexpr RecordColumn recordColumns[] = {
    {"ticket", 88}, {"drawdate", 84}, {"provider", 152}, {"numberofbetting", 120}, {"B", 66},
    {"S", 66},      {"SA", 66},       {"total", 86},     {"outcome", 164}};
constexpr std::size_t yearAndDash = 5;  // dates are shown without the year, since every draw is only a few days away

}  // namespace

// One row of the list. `show` builds all its cells anew for the record it gets, so nothing of the
// previous record remains.
class BetHistoryWindow::RecordRow : public List<BetRecord>::ItemRow {
public:
    explicit RecordRow(BetHistoryWindow& window) : window(window), parts(make<Node>()) {
        themed(false);
        leastSize({windowSize.width - 2 * windowMargin, recordHeight});
    }

private:
    void show(const std::shared_ptr<BetRecord>& item) override {
        const BetRecord& record = *item;
        const auto amount = [&](const char* key) { return moneyDisplay(record.amounts.at(key), true); };
        const bool open = record.status == "open", won = record.status == "won";
        const std::string orders = record.orders > 1 ? " ×" + std::to_string(record.orders) : "";
        // `std::min` is needed because `substr` throws if it starts behind the end; a date shorter
        // than five characters becomes empty. The last text is empty for an open bet, whose cancel
        // button takes that place.
        const std::string texts[] = {textOf(record.ticketid),
                                     record.date.substr(std::min(yearAndDash, record.date.size())),
                                     window.data.nameOf(record.provider),
                                     record.number + orders,
                                     amount("B"),
                                     amount("S"),
                                     amount("SA"),
                                     amount("cost"),
                                     open  ? ""
                                     : won ? "+" + amount("win")
                                           : translate(record.status)};
        parts.clear();
        Area place{0, 0, 0, recordHeight};
        for (std::size_t i = 0; i < std::size(recordColumns); ++i) {
            // Moves on by the width of the previous column, which is 0 at first: x is 0, then 88,
            // then 172. After the loop `place` is still the last column, at 728 and 164 wide, so
            // the button below begins at 740 and is 140 wide.
            place.x += std::exchange(place.width, recordColumns[i].width);
            const bool sum = i + 1 == std::size(recordColumns);
            parts.make<Cell>(!won ? style::record : sum ? style::wonSum : style::wonRecord, place, texts[i]);
        }
        Cell::putTextsOnTop(parts);
        if (!open) return;
        // The handler holds the shared pointer, so the record lives as long as the button may be
        // tapped.
        putButton(parts, style::btn2, translate("cancel"), {place.x + 12, 3, place.width - 24, recordHeight - 6},
                  [this, item] { window.askToCancel(*item); });
    }

    BetHistoryWindow& window;
    Node& parts;
};

// `opener` must be on a stage, since its stage is dereferenced.
Node& BetHistoryWindow::show(Node& opener, FourDData& data) {
    return PopUps::of(*opener.stage()).show(std::make_unique<BetHistoryWindow>(data), opener.scope());
}

BetHistoryWindow::BetHistoryWindow(FourDData& data) : data(data) {
    harmless(true);  // whoever taps on turns the pages
    const auto [closeWidth, closeHeight] = style::close.up.size;
    put(*this, historyBoard, {0, 0, windowSize.width, windowSize.height}).touchable(true);
    putTabs();
    putButton(*this, style::close, "", {windowSize.width - windowMargin - closeWidth, 18, closeWidth, closeHeight},
              [this] { dispose(); });
    putFilters();

    for (double x = windowMargin; const auto [title, width] : recordColumns)
        make<Cell>(style::title, Area{std::exchange(x, x + width), recordsTop - 40, width, 40}, translate(title));
    list = &make<List<BetRecord>>([this] { return std::make_unique<RecordRow>(*this); });
    list->themed(false);
    list->elastic(false);
    list->at(windowMargin, recordsTop);
    list->size(windowSize.width - 2 * windowMargin, recordsAPage * recordHeight);
    notice = &make<Cell>(Style{.size = 28}, Area{0, 320, windowSize.width, 60});
    putPager();
    Cell::putTextsOnTop(*this);

    // Connected before the first `turnTo`, so that the first reply already finds its receiver.
    data.recordsLoaded.connect(scope(), [this](const RecordQuery& loaded) {
        // Drops a reply to an older query, for example when the player has typed another digit
        // since.
        if (loaded != query) return;
        const int last = std::max(1, this->data.totalPage());
        // The list may have become shorter than the page number assumes: on page 4 of 3, this goes
        // to page 3. An empty list counts as one page, so the page never falls below 1.
        query.page > last ? turnTo(last) : showPage();
    });
    turnTo(1);
}

void BetHistoryWindow::putTabs() {
    const auto [width, height] = style::mainType.up.size;
    for (double x = windowMargin; const char* kind : recordKinds) {
        // `tabs` keeps the order of `recordKinds`; `turnTo` relies on it to mark the selected tab.
        tabs.push_back(&putToggle(*this, style::mainType, translate(kind), {x, 20, width, height}));
        tabs.back()->tapped.connect(scope(), [this, kind] {
            query.method = kind;
            // A page number belongs to one list of results, so a new kind, search or date starts
            // again at page 1.
            turnTo(1);
        });
        x += width + 6;
    }
}

void BetHistoryWindow::putFilters() {
    auto& search = putInput(*this, style::search, {windowMargin, 82, 320, 44});
    search.look().icon = texture(searchIcon);
    search.look().iconFocused = texture(searchIconDown);
    search.look().iconGap = 8;
    search.look().prompt.size = fontSize(20).in(global.lang);
    search.look().prompt.colour = 0x9a9a9a;
    search.prompt(translate("search"));
    search.allowed("0-9");
    search.longest(12);
    search.changed.connect(scope(), [this, &search] {
        query.search = search.text();
        turnTo(1);
    });

    // The set merges the dates of all providers with the past ones and drops duplicates. The loop
    // below runs through it backwards, so the picker shows the reverse of the order of `Earlier`.
    std::set<std::string, Earlier> dates;
    for (const Provider& provider : data.providers()) dates.insert(provider.dates.begin(), provider.dates.end());
    dates.insert(data.pastDates().begin(), data.pastDates().end());
    std::vector<Picker::Item> choices{{translate("alldates")}};
    // The date serves as the text and as the id, which the handler below copies into the query.
    // The first choice, for all dates, has a text alone.
    for (const std::string& date : dates | std::views::reverse) choices.push_back({date, {}, date});
    auto& picker = make<Picker>();
    stylePicker(picker, {windowMargin + 332, 82, 200, 44});
    picker.items(std::move(choices));
    picker.changed.connect(scope(), [this, &picker] {
        query.date = picker.items()[std::size_t(picker.selected())].id;
        turnTo(1);
    });
}

void BetHistoryWindow::putPager() {
    const double middle = windowSize.width / 2, top = windowSize.height - 62;
    // The handlers don't check the range. They rely on `showPage`, which disables each button at
    // its end of the list.
    previous = &putButton(*this, style::btn2, "<", {middle - 180, top, 108, 44}, [this] { turnTo(query.page - 1); });
    next = &putButton(*this, style::btn2, ">", {middle + 72, top, 108, 44}, [this] { turnTo(query.page + 1); });
    pageNumber = &make<Cell>(Style{.size = 24}, Area{middle - 70, top, 140, 44});
}

// Until the reply with the new list has come, the page shows the records that are loaded already.
void BetHistoryWindow::turnTo(int page) {
    // Must be set first: `showPage` and `loadRecord` both read `query`, and the reply is compared
    // with it.
    query.page = page;
    for (std::size_t i = 0; i < tabs.size(); ++i) tabs[i]->selected(query.method == recordKinds[i]);
    showPage();
    data.loadRecord(query);
}

void BetHistoryWindow::showPage() {
    const std::vector<BetRecord>* records = data.getRecord(query);
    std::vector<std::shared_ptr<BetRecord>> items;
    // The rows get copies, so they don't depend on the loaded list, which a later reply may
    // change. Without loaded records the loop doesn't run.
    for (std::size_t i = 0; records && i < std::min<std::size_t>(recordsAPage, records->size()); ++i)
        items.push_back(std::make_shared<BetRecord>((*records)[i]));
    // The dots mean that the records aren't loaded yet; the text about no records appears only for
    // a loaded, empty list.
    notice->show(!records ? "…" : items.empty() ? translate("norecords") : "");
    list->items(std::move(items));

    // The last page is never below the current one. While the records of page 3 are still loading,
    // the pager shows "3 / 3" and allows only going back.
    const int last = std::max(query.page, records ? data.totalPage() : 0);
    pageNumber->show(std::to_string(query.page) + " / " + std::to_string(last));
    for (const auto& [button, on] : {std::pair{previous, query.page > 1}, {next, query.page < last}}) {
        button->enabled(on);
        button->alpha(on ? 1 : 0.4);
    }
}

void BetHistoryWindow::askToCancel(const BetRecord& record) {
    // The choices capture a copy of the record, because the row that asked may be rebuilt before
    // the player answers. The third choice has no action and changes nothing.
    const std::vector<Alert::Choice> choices{{translate("cancel_bet"), [this, record] { cancel(record, false); }},
                                             {translate("cancel_ticket"), [this, record] { cancel(record, true); }},
                                             {translate("cancel_none")}};
    styleQuestion(Alert::show(*stage(), {record.number, translate("ask_cancel")}, choices, &scope()),
                  int(choices.size()));
}

void BetHistoryWindow::cancel(const BetRecord& record, bool wholeTicket) {
    const auto answered = scope().guard([this](const Json&) {
        removeLoadingMC(*this);
        list->touchable(true);
        // Reloads whether or not the server has cancelled the bet, so the list shows its present
        // state. If this page no longer exists, the `recordsLoaded` handler turns to the last one.
        turnTo(query.page);
    });
    createLoadingMc(*this, Spot{windowSize.width / 2, windowSize.height / 2});
    // Keeps the player from starting a second cancellation while this one waits. It has to precede
    // the request, since the answer unlocks the list again.
    list->touchable(false);
    data.cancel(record, wholeTicket, answered);
}

}  // namespace fourd
