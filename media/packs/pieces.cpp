/*
 * Finds rectangles around the visible pixels of a picture by cutting it in two again and again.
 * The constructor picks a field size and enters the drawn fields in a table of sums, from which
 * those in a rectangle are counted with four look-ups. On that grid bestOf() weighs keeping a
 * rectangle whole against cutting it, and remembers the result. collect() follows the chosen cuts
 * down, and drawnPart() turns the remaining fields back into pixels. The picture is only referred
 * to, so it must outlive the Cutter.
 */
#include "media/packs/pieces.h"

#include <algorithm>
#include <unordered_map>
#include <utility>

namespace {

// The number of transparent pixels that a further piece must save, and the number that must be saved for each drawn
// pixel on the cut.
constexpr int worthPiece = 4096, worthSeam = 100;

// The best cuts are found on a grid of up to 32 fields each way.
class Cutter {
public:
    // `columns` must be above 0, since `rows` comes from a division by it. A picture of 1920 by
    // 1280 pixels gets fields of 64 pixels, 30 across and 20 down.
    Cutter(const std::vector<std::uint32_t>& argb, int columns)
        : argb(argb), columns(columns), rows(int(argb.size()) / columns) {
        while (std::max(columns, rows) > field * 32) field *= 2;
        across = (columns + field - 1) / field, down = (rows + field - 1) / field;
        countDrawn();
    }

    std::vector<Piece> pieces() {
        std::vector<Piece> all;
        collect({0, 0, across, down}, all);
        if (all.empty()) all.push_back({0, 0, 1, 1});
        return all;
    }

private:
    struct Best {
        int cost, cut;  // `cut` is the column of the cut or, if negative, its row; 0: no cut is worth while
    };

    // A field also counts as drawn if a pixel right beside it is drawn, since drawn things keep a transparent pixel
    // around them.
    void countDrawn() {
        std::vector<char> drawn(std::size_t(across) * down);
        for (int y = 0; y < rows; ++y)
            for (int u = 0; u < across; ++u) {
                const auto row = argb.begin() + std::ptrdiff_t(y) * columns;
                const int left = std::max(u * field - 1, 0), right = std::min((u + 1) * field + 1, columns);
                if (std::none_of(row + left, row + right, [](std::uint32_t pixel) { return pixel >> 24; })) continue;
                // Marking the rows above and below also reaches the next field at a border. With
                // fields of 16 pixels, a pixel at column 15 and row 16 marks four fields: columns
                // 0 and 1 in rows 0 and 1.
                for (const int v : {std::max(y - 1, 0), std::min(y + 1, rows - 1)})
                    drawn[std::size_t(v / field) * across + u] = 1;
            }
        // One more each way than there are fields: row 0 and column 0 stay 0, so the sums need no
        // special case at the edges.
        sums.resize(std::size_t(across + 1) * (down + 1));
        for (int y = 0; y < down; ++y)
            for (int x = 0; x < across; ++x)
                sum(x + 1, y + 1) = sum(x, y + 1) + sum(x + 1, y) - sum(x, y) + drawn[std::size_t(y) * across + x];
    }

    int& sum(int x, int y) { return sums[std::size_t(y) * (across + 1) + x]; }
    int drawnIn(const Piece& p) {
        return sum(p.right, p.bottom) - sum(p.left, p.bottom) - sum(p.right, p.top) + sum(p.left, p.top);
    }

    // Needs at least one drawn field in `p`, since only a drawn field stops the loops. Callers
    // check that first.
    Piece trimmed(Piece p) {
        while (drawnIn({p.left, p.top, p.left + 1, p.bottom}) == 0) ++p.left;
        while (drawnIn({p.right - 1, p.top, p.right, p.bottom}) == 0) --p.right;
        while (drawnIn({p.left, p.top, p.right, p.top + 1}) == 0) ++p.top;
        while (drawnIn({p.left, p.bottom - 1, p.right, p.bottom}) == 0) --p.bottom;
        return p;
    }

    static std::pair<Piece, Piece> halves(const Piece& p, int cut) {
        if (cut > 0) return {{p.left, p.top, cut, p.bottom}, {cut, p.top, p.right, p.bottom}};
        return {{p.left, p.top, p.right, -cut}, {p.left, -cut, p.right, p.bottom}};
    }

    // About how many drawn pixels lie on the cut.
    int seam(const Piece& p, int cut) {
        int fields = 0;
        if (cut > 0)
            for (int y = p.top; y < p.bottom; ++y) fields += drawnIn({cut - 1, y, cut + 1, y + 1}) == 2;
        else
            for (int x = p.left; x < p.right; ++x) fields += drawnIn({x, -cut - 1, x + 1, -cut + 1}) == 2;
        return fields * field;
    }

    Best bestOf(Piece p) {
        if (drawnIn(p) == 0) return {0, 0};
        p = trimmed(p);
        const int fields = p.width() * p.height();
        Best best{fields * field * field + worthPiece, 0};
        // Even if cuts removed all empty fields, they would save no more than one further piece
        // costs. With fields of 64 pixels, a single empty field is 4096 pixels and so not enough.
        if ((fields - drawnIn(p)) * field * field <= worthPiece) return best;
        // Field coordinates are at most 32, so each fits into its 8 bits of the key.
        const auto [known, isNew] = bests.try_emplace(p.left | p.top << 8 | p.right << 16 | p.bottom << 24, best);
        if (!isNew) return known->second;
        const auto weigh = [&](int cut) {
            int cost = seam(p, cut) * worthSeam;
            // A seam that is too dear by itself spares the recursion into both halves.
            if (cost >= best.cost) return;
            const auto [first, second] = halves(p, cut);
            cost += bestOf(first).cost + bestOf(second).cost;
            if (cost < best.cost) best = {cost, cut};
        };
        for (int x = p.left + 1; x < p.right; ++x) weigh(x);
        for (int y = p.top + 1; y < p.bottom; ++y) weigh(-y);
        return known->second = best;
    }

    void collect(const Piece& p, std::vector<Piece>& to) {
        if (drawnIn(p) == 0) return;
        const int cut = bestOf(p).cut;
        if (cut == 0) return to.push_back(drawnPart(trimmed(p)));
        // bestOf() chose the cut for the trimmed rectangle, so the same trimming must come before
        // the halving.
        const auto [first, second] = halves(trimmed(p), cut);
        collect(first, to);
        collect(second, to);
    }

    Piece drawnPart(const Piece& fields) const {
        const Piece all{fields.left * field, fields.top * field, std::min(columns, fields.right * field),
                        std::min(rows, fields.bottom * field)};
        Piece part{all.right, all.bottom, all.left, all.top};
        for (int y = all.top; y < all.bottom; ++y)
            for (int x = all.left; x < all.right; ++x)
                if (argb[std::size_t(y) * columns + x] >> 24)
                    part = {std::min(part.left, x), std::min(part.top, y), std::max(part.right, x + 1), y + 1};
        // The fields may count as drawn only because of a pixel just outside them. One pixel then
        // stands for the piece.
        if (part.right <= part.left) return {all.left, all.top, all.left + 1, all.top + 1};
        // The margin never leaves the piece's own fields, so pieces can't overlap. Rounding down
        // to even can't leave them either, since fields begin at multiples of 16 or more: a first
        // drawn column of 24 gives 23, then 22.
        return {std::max(all.left, part.left - 1) & ~1, std::max(all.top, part.top - 1) & ~1,
                std::min(all.right, part.right + 1), std::min(all.bottom, part.bottom + 1)};
    }

    const std::vector<std::uint32_t>& argb;
    const int columns, rows;
    int field = 16, across, down;
    std::vector<int> sums;  // for each corner, the number of drawn fields above and to the left
    std::unordered_map<int, Best> bests;
};

}  // namespace

std::vector<Piece> piecesOf(const std::vector<std::uint32_t>& argb, int columns) {
    return Cutter(argb, columns).pieces();
}
