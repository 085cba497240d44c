// The notices of the card game group bull: banners that cross the table, and short messages as pictures or texts.
#pragma once

#include "client/widget/multiplayer/tableParts.h"

namespace multiplayer::groupbull {

class Notices : public Node {
public:
    Notices();

    void flyNotice(const std::string& type, bool stays);
    void slideOut();

    void toastNotice(const std::string& type, double stayTime, std::int64_t number = 0);
    void hideToast() { toast.clear(); }

    void show(std::string_view key);

private:
    Node &banners, &toast, &words;
    std::string resting;
};

}  // namespace multiplayer::groupbull
