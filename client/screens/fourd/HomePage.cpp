/*
 * Shows the providers' latest results as boards that the player can leaf through, with a row of
 * logos and the buttons for the bet history and the bet form. The boards are rows of a sideways
 * list, one to a page, and the logos follow its scrolling. The page itself opens only the history
 * window; the two signals tell the screen what was tapped.
 */
#include "client/screens/fourd/HomePage.h"

#include "client/screens/fourd/BetHistoryWindow.h"
#include "client/screens/fourd/controls.h"

namespace fourd {

namespace {

// Shows a provider's latest draw.
class ResultBoard : public List<Provider>::ItemRow {
public:
    ResultBoard() : parts(make<Node>()) {
        themed(false);
        // As large as the slider, so that exactly one board fills a page.
        leastSize({board.size.width, board.size.height});
    }

private:
    void show(const std::shared_ptr<Provider>& provider) override {
        const Result& result = provider->result;
        // A board can be asked to show another provider, so everything drawn before has to go
        // first.
        parts.clear();
        put(parts, board, {0, 0, board.size.width, board.size.height});
        putEmblem(parts, provider->brand, {56, 28, emblemSize.width, emblemSize.height});
        parts.make<Cell>(Style{.size = 44, .side = ::Side::Left}, Area{200, 26, 340, 56}, provider->name);
        // A closed provider shows "closed" in place of the date, but its last numbers stay on the
        // board.
        parts.make<Cell>(Style{.size = 26, .colour = style::dateColour, .side = ::Side::Right}, Area{540, 26, 284, 56},
                         provider->placebet ? result.date : translate("closed"));
        // The columns start at x = 204, 416 and 628. The last ends at 628 + 196 = 824, flush with
        // the date above it.
        for (double x = 204; const auto& [prize, number] :
                             {std::pair{"first", result.first}, {"second", result.second}, {"third", result.third}}) {
            parts.make<Cell>(style::blackTitle2, Area{x, 88, 196, 37}, translate(prize));
            parts.make<Cell>(style::prizeItem, Area{x, 128, 196, 62}, number);
            x += 212;
        }
        // The two blocks cover x = 36 to 418 and 442 to 824, which leaves 24 between them.
        putTen("special", result.special, 36);
        putTen("consolation", result.consolation, 442);
        Cell::putTextsOnTop(parts);
    }

    void putTen(const char* prize, const std::vector<std::string>& numbers, double left) {
        constexpr double width = 382, gap = 3, cell = (width - 4 * gap) / 5;
        parts.make<Cell>(style::blackTitle2, Area{left, 222, width, 37}, translate(prize));
        // Ten cells are drawn even if fewer numbers came; the rest stay blank. A cell is (382 -
        // 12) / 5 = 74 wide, so number 7, counted from 0, stands in the second row at left + 2 *
        // 77.
        for (std::size_t i = 0; i < 10; ++i)
            parts.make<Cell>(style::blackValue2,
                             Area{left + double(i % 5) * (cell + gap), i < 5 ? 263. : 323., cell, 57},
                             i < numbers.size() ? numbers[i] : "");
    }

    Node& parts;
};

// Shows one result board at a time, with a row of logos. The logo of the shown provider is bright; a tap on another
// logo leads to that provider's board.
class BrandSlider : public List<Provider> {
public:
    BrandSlider(const FourDData& data, Node& logosCon) : List([] { return std::make_unique<ResultBoard>(); }, Row{}) {
        constexpr double logo = 62, pitch = 76;
        themed(false);
        axis(Axis::across);
        bar(Bar::none);
        stopAtPages(true);
        size(board.size.width, board.size.height);
        std::vector<Item> all;
        for (const Provider& provider : data.providers()) {
            // Ties a logo to its board: both get the same index, so logos and items must be added
            // in the same order.
            const int place = int(all.size());
            all.push_back(std::make_shared<Provider>(provider));
            auto& button = putButton(logosCon, {}, "", {pitch * place, 0, logo, logo}, [=, this] { scrollTo(place); });
            putEmblem(button, provider.brand, {0, 0, logo, logo});
            // Each logo compares its own place with the current page, so a swipe lights the right
            // one just as a tap does.
            const auto light = [&button, place, this] { button.alpha(page() == place ? 1 : 0.45); };
            scrolled.connect(scope(), light);
            // Nothing has scrolled yet, so the first logo must be lit by hand.
            button.alpha(place == 0 ? 1 : 0.45);
        }
        items(std::move(all));
    }
};

}  // namespace

HomePage::HomePage(FourDData& data) {
    const auto [width, height] = style::btn1.up.size;
    const double right = pageSize.width - 30, top = pageSize.height - 15 - height;
    put(*this, btmBar, {0, pageSize.height - btmBar.size.height, pageSize.width, btmBar.size.height});
    auto& logosCon = make<Node>();
    logosCon.at(30, pageSize.height - 15 - 62);
    make<BrandSlider>(data, logosCon).at((pageSize.width - board.size.width) / 2, 34);
    putButton(*this, style::btn1, translate("bethistory"), {right - 2 * width - 15, top, width, height},
              [this, &data] { betsOpened(BetHistoryWindow::show(*this, data)); });
    putButton(*this, style::redBtn, translate("betting"), {right - width, top, width, height}, [this] { betTapped(); });
}

}  // namespace fourd
