// A scrolling list of items. Rows are made for what is seen and reused as it scrolls.
//
//     class GameRow : public List<Game>::Row {
//         void show(const std::shared_ptr<Game>& game) override { label(game->name), icon(pictureOf(*game)); }
//     };
//     auto& list = make<List<Game>>([] { return std::make_unique<GameRow>(); }, Tiles{.order = Tiles::columns});
#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/Scroller.h"

#include <functional>
#include <memory>
#include <vector>

// A place in a list: a button that may be selected, with a look of its own in themes. It may hold any further parts.
class ListRow : public Button {
protected:
    const std::type_info& kind() const override { return typeid(ListRow); }
    void plain() override;
};

// What all lists do, whatever they hold. Screens use `List<T>`.
class ListBase : public Scroller {
public:
    ~ListBase() override;

    void layout(Layout);  // Row, Column or Tiles
    void rowStyle(std::string);
    void rowSize(Size);  // 0: as the first row measures
    int count() const;
    ListRow* row(int index) const;  // null while it isn't seen
    int selectedIndex() const;

protected:
    explicit ListBase(Layout);

    virtual std::unique_ptr<ListRow> makeRow() = 0;
    virtual void showItem(ListRow&, int index) = 0;
    virtual void tappedAt(int index) = 0;  // also selects the item
    virtual void selectionChanged() = 0;
    void counted(int items);      // new items: selection and place start anew
    void replaced(int index);     // one item has been replaced
    void selectIndex(int index);  // -1: none

    const std::type_info& kind() const override { return typeid(ListBase); }
    void layOut() override;
    Size contentSize() const override;
    void moved() override;

private:
    ListRow& rowFor(int index);

    struct State;
    std::unique_ptr<State> state;
};

template <class T>
class List : public ListBase {
public:
    // Shared, since another row may show the item later, and go on with what this one has begun to count.
    using Item = std::shared_ptr<T>;

    class Row : public ListRow {
    protected:
        friend class List;
        virtual void show(const Item&) = 0;  // the row may have shown another item before: must set everything
        void touched(std::span<const Touch> touches) override {
            if (!pressed()) meant = shown;
            ListRow::touched(touches);
        }

    private:
        Item shown;
        Item meant;  // was shown when the finger came: other items may arrive before it is lifted
    };

    explicit List(std::function<std::unique_ptr<Row>()> makeRow, Layout layout = Column{.stretch = true})
        : ListBase(std::move(layout)), makeRow_(std::move(makeRow)) {}

    Signal<const Item&> tapped;   // on every tap
    Signal<const Item&> changed;  // the selected item, or null: cleared. A handler that clears it is called again

    const std::vector<Item>& items() const { return items_; }
    void items(std::vector<Item> items) {
        items_ = std::move(items);
        counted(int(items_.size()));
    }
    void replace(int index, Item item) {  // keeps page and selection and raises nothing
        items_[index] = std::move(item);
        replaced(index);
    }
    void renew(std::vector<Item> items) {  // keeps page and selection if there are as many as before
        if (items.size() != items_.size()) return this->items(std::move(items));
        for (int i = 0; i < count(); ++i) replace(i, std::move(items[i]));
    }
    Item selected() const { return selectedIndex() < 0 ? nullptr : items_[selectedIndex()]; }
    void select(int index) { selectIndex(index); }
    void clearSelection() { selectIndex(-1); }

private:
    std::unique_ptr<ListRow> makeRow() override { return makeRow_(); }
    void showItem(ListRow& row, int index) override {
        auto& mine = static_cast<Row&>(row);
        if (mine.shown == items_[index]) return;
        mine.shown = items_[index];
        mine.show(mine.shown);
    }
    void tappedAt(int index) override {
        const Item item = static_cast<Row&>(*row(index)).meant;
        selectIndex(index);
        tapped(item);
    }
    void selectionChanged() override { changed(selected()); }

    std::function<std::unique_ptr<Row>()> makeRow_;
    std::vector<Item> items_;
};
