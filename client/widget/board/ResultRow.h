// A row with the latest results: as many as fit, the newest first.
#pragma once

#include "client/widget/board/DrawResult.h"
#include "engine/display/Node.h"

namespace boards {

class ResultRow : public Node {
public:
    explicit ResultRow(const RowSpec&);

    void show(const std::vector<PastRound>&);

private:
    void putEntry(Node& into, const PastRound&, int places) const;

    const RowSpec& spec;
};

}  // namespace boards
