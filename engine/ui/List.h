// A scrolling list of items. Only visible items have a row, and rows are reused while the list scrolls.
//
//     class GameRow : public List<Game>::ItemRow {
//         void show(const std::shared_ptr<Game>& game) override { label(game->name), icon(pictureOf(*game)); }
//     };
//     auto& list = make<List<Game>>([] { return std::make_unique<GameRow>(); }, Tiles{.order = Tiles::columns});
#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/Scroller.h"

#include <functional>
#include <memory>
#include <vector>

// A row of a list: a button that can be selected. Themes style rows separately from buttons. A row may contain further
// parts.
class ListRow : public Button {
protected:
    const std::type_info& kind() const override { return typeid(ListRow); }
    void usePlainLook() override;
};

// The part of a list that doesn't depend on the type of its items. Screens use `List<T>`.
class ListBase : public Scroller {
public:
    ~ListBase() override;

    void layout(Layout);  // Row, Column or Tiles
    void rowStyle(std::string);
    void rowSize(Size);  // 0: the size of the first row
    int count() const;
    ListRow* row(int index) const;  // null while the row isn't visible
    int selectedIndex() const;
    void reveal(int index);  // jumps to where the item is visible

protected:
    explicit ListBase(Layout);

    virtual std::unique_ptr<ListRow> makeRow() = 0;
    virtual void showItem(ListRow&, int index) = 0;
    virtual void tappedAt(int index) = 0;  // also selects the item
    virtual void selectionChanged() = 0;
    void itemsChanged(int items);  // there are new items: clears the selection, and scrolls back to the start
    void itemReplaced(int index);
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
    // Items are shared, since an item may move to another row. The new row then continues what the old one has begun,
    // such as counting.
    using Item = std::shared_ptr<T>;

    class ItemRow : public ListRow {
    protected:
        friend class List;
        virtual void show(const Item&) = 0;  // must set every part, since the row may have shown another item before
        void touched(std::span<const Touch> touches) override {
            if (!pressed()) meant = shown;
            ListRow::touched(touches);
        }

    private:
        Item shown;
        Item meant;  // the item that was shown when the touch began: others may arrive before it ends
    };

    explicit List(std::function<std::unique_ptr<ItemRow>()> makeRow, Layout layout = Column{.stretch = true})
        : ListBase(std::move(layout)), makeRow_(std::move(makeRow)) {}

    Signal<const Item&> tapped;  // the item that was tapped
    // The selected item, or null if the selection was cleared; also sent if a listener changes the selection.
    Signal<const Item&> changed;

    const std::vector<Item>& items() const { return items_; }
    void items(std::vector<Item> items) {
        items_ = std::move(items);
        itemsChanged(int(items_.size()));
    }
    void replace(int index, Item item) {  // keeps page and selection, and sends no signal
        items_[index] = std::move(item);
        itemReplaced(index);
    }
    void renew(std::vector<Item> items) {  // keeps page and selection if the number of items is the same
        if (items.size() != items_.size()) return this->items(std::move(items));
        for (int i = 0; i < count(); ++i) replace(i, std::move(items[i]));
    }
    Item selected() const { return selectedIndex() < 0 ? nullptr : items_[selectedIndex()]; }
    void select(int index) { selectIndex(index); }
    void clearSelection() { selectIndex(-1); }

private:
    std::unique_ptr<ListRow> makeRow() override { return makeRow_(); }
    void showItem(ListRow& row, int index) override {
        auto& mine = static_cast<ItemRow&>(row);
        if (mine.shown == items_[index]) return;
        mine.shown = items_[index];
        mine.show(mine.shown);
    }
    void tappedAt(int index) override {
        const Item item = static_cast<ItemRow&>(*row(index)).meant;
        selectIndex(index);
        tapped(item);
    }
    void selectionChanged() override { changed(selected()); }

    std::function<std::unique_ptr<ItemRow>()> makeRow_;
    std::vector<Item> items_;
};
