/*
 * Lets two sides play on a board widget, which is given the position and the permitted moves and
 * hands back the move that the player picks. `read` drops squares outside the board before `show`
 * passes anything on. Resigning takes two steps, since the choice in the bar only opens a dialog,
 * and the dialog sends the move. The dialog is closed as soon as a drawing finds that it is not
 * the player's turn.
 */
#include "client/screens/multiplayer/PlainTable.h"
#include "client/widget/multiplayer/ChessBoard.h"
#include "client/widget/multiplayer/examples.h"
#include "records/ChineseChess.h"

namespace multiplayer {

class chinesechess_Game : public PlainTable {
public:
    explicit chinesechess_Game(const MultiplayerSpec& spec)
        : PlainTable(spec), board(kept.make<ChessBoard>()), verdict(scene.make<Node>()) {
        barMiddle = {424, 866};
        infoAt = {108, 941};
        ownIncomeAt = {500, 884};
        board.chosen.connect(scope(), [this](ChessBoard::Move chosen) {
            makeMove({{"from", chosen.from}, {"to", chosen.to}});
        });
    }

private:
    using Move = ChessBoard::Move;
    static constexpr Spot noticeAt{320, 452};  // on the river, the free strip across the middle of the board
    // Beside the upper or the lower seat, and beside the board, so that the last position stays in sight.
    static constexpr Spot verdictAbove{504, 90}, verdictBelow{300, 816};

    // Adds reading to the board's own move type, so that what is read can be handed to the board
    // as it is.
    struct ReadMove : Move {
        void read(const Fields& fields) { fields("from", from)("to", to); }
    };
    BySeat<std::string> sides;
    std::string pieces, end;  // `end`: why the game has ended
    std::optional<ReadMove> last;
    std::optional<int> checked;
    std::vector<ReadMove> moves;  // what the player may do

    static bool isSquare(int square) { return square >= 0 && square < chineseChess::squares; }
    static bool isMove(const Move& move) { return isSquare(move.from) && isSquare(move.to); }

    void read(const Fields& match, const Fields& legal, const Fields&) override {
        match("players", "side", sides)("pieces", pieces)("last", last)("check", checked)("end", end);
        legal("moves", moves);
        // Without a match the table shows the position of a newly made `Board`. This has to follow
        // the reading above, which would otherwise have the last word.
        if (match.missing()) pieces = chineseChess::Board().text();
        // A last move or a check with a bad square is forgotten as a whole, and the position is
        // still shown.
        if (last && !isMove(*last)) last.reset();
        if (checked && !isSquare(*checked)) checked.reset();
        std::erase_if(moves, std::not_fn(isMove));
    }

    double putGuide(Node& panel, const Area& room) override {
        std::vector<Example> pieces;
        for (const char piece : chessPieces.substr(0, 7))
            pieces.push_back({translate(std::string("piece_") + piece), {chessPicture(piece)}});
        return putExamples(panel, room, pieces, {.size = {58, 58}});
    }

    void show(const Event& event) override {
        if (!myTurn()) closeQuestion();
        board.allow({moves.begin(), moves.end()});
        verdict.clear();
        for (const auto& [seatindex, side] : sides) {
            const bool red = side == "red";
            const Spot seat = seats.middleOf(seatindex);
            putCentred(bar, chessPicture(red ? 'K' : 'k'), {44, 44}, {seat.x + 99, seat.y});
            // The board is turned before it is shown below. For somebody without a side here it
            // keeps the view it had.
            if (seatindex == mySeatIndex()) board.seeFrom(red ? ChessBoard::Side::red : ChessBoard::Side::black);
        }
        board.show(pieces, last, checked.value_or(ChessBoard::none));

        if (!end.empty()) {
            // What ends a game, such as "Resigned", is said of the loser.
            const bool below = entryOf(table().incomes, firstSeat()) < 0;
            putTag(verdict, translate("end_" + end), below ? verdictBelow : verdictAbove, 0xffe08a);
        } else if (event == news::move && checked) {
            playSound("check");
            Node& notice = putTag(bar, translate("in_check"), noticeAt, 0xff8a7a);
            notice.scope().clock().tween(notice, 0.3, {{Property::alpha, 0}}, {.delay = 1.2});
        }
        if (event == news::deal) playSound(sfx::deal);
    }

    void offer() override {
        putChoices({{Hue::stop, translate("resign"), [this] { askToResign(); }}});
    }

    void askToResign() {
        constexpr Extent size{520, 230};
        question = NodeLink(&make<Node>());
        Node& panel = putDialog(*question.get(), spec.extent(), size, translate("ask_resign"));
        // The dialog goes before the move is sent, so a second tap cannot resign twice.
        putButton(panel, Hue::stop, translate("resign"), {40, 130, 210, 62}, [this] {
            closeQuestion();
            makeMove({{"quit", "resigned"}});
        });
        putButton(panel, Hue::go, translate("play_on"), {270, 130, 210, 62}, [this] { closeQuestion(); });
    }

    // May be called when no dialog is open, as `show` does on every drawing out of turn. The link
    // then gives null and nothing happens.
    void closeQuestion() {
        if (Node* open = question.get()) open->dispose();
    }

    ChessBoard& board;
    Node& verdict;  // why the game has ended; lies even above the player's result
    NodeLink question;
};

extern const TableMaker p2p_chinesechess_multiplayer = tableOf<chinesechess_Game>;

}  // namespace multiplayer
