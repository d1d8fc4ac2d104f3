#include "sound/music/notation.h"

#include <cctype>
#include <map>
#include <stdexcept>

namespace Tessera::Sounds {

namespace {

class BarReader {
 public:
  BarReader(const std::string& text, const Key& key, double unit, int dynamic)
      : text_(text), key_(key), unit_(unit) {
    bar_.lastDynamic = dynamic;
  }

  WrittenBar Read() {
    while (at_ < text_.size()) ReadItem();
    bar_.length = now_;
    return std::move(bar_);
  }

 private:
  char Here() const { return at_ < text_.size() ? text_[at_] : '\0'; }

  bool Take(char wanted) {
    if (Here() != wanted) return false;
    ++at_;
    return true;
  }

  void ReadItem() {
    const char symbol = Here();
    if (std::isspace(static_cast<unsigned char>(symbol)) || symbol == ')') {
      ++at_;
    } else if (symbol == '(') {
      ++at_;
      if (Take('3')) tripletLeft_ = 3;
    } else if (symbol == '!') {
      ReadMark();
    } else if (symbol == '{') {
      ReadGrace();
    } else {
      ReadNote();
    }
  }

  void ReadMark() {
    const size_t end = text_.find('!', at_ + 1);
    const std::string mark = text_.substr(at_ + 1, end - at_ - 1);
    bar_.lastDynamic = DynamicVelocity(mark);
    if (end == std::string::npos || bar_.lastDynamic == 0)
      throw std::runtime_error("unknown mark '!" + mark + "!'");
    at_ = end + 1;
  }

  void ReadGrace() {
    ++at_;
    while (!Take('}')) {
      grace_.push_back(ReadPitch());
      if (Here() == '\0') throw std::runtime_error("a grace note is not closed with }");
    }
  }

  void ReadNote() {
    WrittenNote note;
    bool isTrill = false;
    for (;; ++at_) {
      if (Here() == '.')
        note.isShort = true;
      else if (Here() == 'L')
        note.isAccented = true;
      else if (Here() == 'T')
        isTrill = true;
      else
        break;
    }
    std::vector<int> pitches;
    if (Take('[')) {
      while (!Take(']')) pitches.push_back(ReadPitch());
    } else if (!Take('z')) {
      pitches.push_back(ReadPitch());
    }

    double length = unit_ * ReadLength();
    if (tripletLeft_ > 0) {
      length *= 2.0 / 3.0;
      --tripletLeft_;
    }

    note.dynamic = bar_.lastDynamic;
    note.isTied = Take('-');
    constexpr double graceLength = 0.09;
    for (size_t i = 0; i < grace_.size(); ++i) {
      const double before = graceLength * double(grace_.size() - i);
      bar_.notes.push_back({now_ - before, graceLength, grace_[i], note.dynamic});
    }
    grace_.clear();
    for (int pitch : pitches) {
      note.pitch = pitch;
      note.start = now_;
      note.length = length;
      if (isTrill)
        AddTrill(note);
      else
        bar_.notes.push_back(note);
    }
    now_ += length;
  }

  // Alternates with the next higher note of the scale and ends on the written note.
  void AddTrill(const WrittenNote& note) {
    int upper = note.pitch + 1;
    while (!key_.Contains(upper)) ++upper;
    constexpr double step = 0.125;
    const int turns = int(0.75 * note.length / step / 2.0);
    for (int i = 0; i < 2 * turns; ++i)
      bar_.notes.push_back({note.start + i * step, step, i % 2 == 0 ? note.pitch : upper, note.dynamic});
    const double left = note.length - 2 * turns * step;
    bar_.notes.push_back(
        {note.start + 2 * turns * step, left, note.pitch, note.dynamic, false, false, note.isTied});
  }

  int ReadPitch() {
    int change = 0;
    bool isMarked = false;
    for (; Here() == '^' || Here() == '_' || Here() == '='; ++at_) {
      isMarked = true;
      change += Here() == '^' ? 1 : Here() == '_' ? -1 : 0;
    }
    const char written = Here();
    const char letter = static_cast<char>(std::toupper(static_cast<unsigned char>(written)));
    if (letter < 'A' || letter > 'G')
      throw std::runtime_error(std::string("unexpected '") + written + "' in '" + text_ + "'");
    ++at_;
    int octave = written == letter ? 60 : 72;
    for (; Here() == '\'' || Here() == ','; ++at_) octave += Here() == '\'' ? 12 : -12;

    const int natural = octave + LetterPitch(letter);
    // An accidental holds for the rest of the bar, in its own octave.
    if (isMarked) accidentals_[natural] = change;
    const auto kept = accidentals_.find(natural);
    return natural + (kept != accidentals_.end() ? kept->second : key_.Accidental(letter));
  }

  double ReadLength() {
    double length = 1.0;
    if (std::isdigit(static_cast<unsigned char>(Here()))) length = ReadNumber();
    while (Take('/')) length /= std::isdigit(static_cast<unsigned char>(Here())) ? ReadNumber() : 2.0;
    return length;
  }

  double ReadNumber() {
    double number = 0.0;
    for (; std::isdigit(static_cast<unsigned char>(Here())); ++at_) number = 10.0 * number + (Here() - '0');
    return number;
  }

  const std::string& text_;
  const Key& key_;
  double unit_;
  WrittenBar bar_;
  size_t at_ = 0;
  double now_ = 0.0;
  std::map<int, int> accidentals_;
  std::vector<int> grace_;
  int tripletLeft_ = 0;
};

}  // namespace

WrittenBar ReadBar(const std::string& text, const Key& key, double unit, int dynamic) {
  return BarReader(text, key, unit, dynamic).Read();
}

int DynamicVelocity(const std::string& mark) {
  static const std::map<std::string, int> velocities{{"pp", 44}, {"p", 56}, {"mp", 68},
                                                     {"mf", 80}, {"f", 94}, {"ff", 108}};
  const auto found = velocities.find(mark);
  return found == velocities.end() ? 0 : found->second;
}

}  // namespace Tessera::Sounds
